/**
 * Holds the Brazilian Portuguese texts that tell guests what their account cannot do, warn them of
 * the risk and lead them to a full account. Several entries depend on each other. `riskSubTitle`
 * quotes the label in `account`, and `riskSubTitle0` the one in `riskTitle`, so renaming a button
 * means changing the quoting sentence too. `guest` starts with a space so that it can follow
 * `risk`: "Prezado Visitante". The list numbers 1 to 3 are typed into `successfulContent`,
 * `successfulContent0` and `successfulContent1`, so the key suffixes do not match them. The
 * leading tabs indent paragraphs where white space is kept.
 */
export const tourist = {
  depositMsg: 'Sua conta ainda não tem senha de segurança. Defina uma primeiro.',
  withdrawMsg:
    'Desculpe, contas de visitante não podem fazer saques. Para a segurança da sua conta, atualize para uma conta oficial.',
  account: 'Atualizar Conta',
  setting: 'Definir',
  updateLoginPwd:
    'Desculpe, contas de visitante não podem alterar a senha de login. Para a segurança da sua conta, atualize para uma conta oficial.',
  cancel: 'Cancelar',
  updateSecurityPassword:
    'Desculpe, contas de visitante não podem alterar a senha de segurança. Para a segurança da sua conta, atualize para uma conta oficial.',
  title: 'Lembrete',
  warningTitle: 'Alerta de risco',
  successfulTitle: 'Parabéns, sua conta foi atualizada com sucesso!',
  riskContent:
    '\tOlá! O modo visitante serve apenas para novos jogadores conhecerem o site. Se você usar uma conta de visitante para depósitos, saques ou outras movimentações, ou se esquecer os dados dessa conta, o dinheiro não poderá ser recuperado. Para proteger seu dinheiro, recomendamos uma destas opções:',
  riskSubTitle: '\tToque em "Atualizar Conta" abaixo para passar a uma conta oficial',
  riskSubTitle0:
    '\tOu toque em "Copiar Conta" abaixo para copiar os dados da conta de visitante e guardá-los você mesmo.',
  riskTitle: 'Copiar Conta',
  risk: 'Prezado',
  guest: ' Visitante',
  absent: 'Não mostrar mais hoje',
  successful: 'Parabéns, sua conta foi atualizada com sucesso!',
  successfulSubTitle: 'Agora você tem estas vantagens:',
  successfulContent: '1. Jogos sem transferência manual, muito mais rápido;',
  successfulContent0: '2. Receba seus benefícios quando e onde quiser;',
  successfulContent1: '3. Participe de mais bônus.',
  close: 'Fechar',
  jumpThirdAppTitle: 'Baixe o APP e tenha o melhor visual',
  startApp: 'Abrir o APP agora',
  startH5: 'Jogar no H5 agora',
  onlineService: 'Suporte online',
  copySuccess: 'Cópia bem-sucedida',
};
