/**
 * Holds the Brazilian Portuguese error texts, general ones at the top level and the others grouped
 * under a numeric code. The sentence about the unset support link is kept in one constant, because
 * the groups 606 and 607 both show it and must not drift apart.
 */
const noService = 'Desculpe, o link do suporte não está configurado. Tente novamente mais tarde';

/**
 * Numeric keys become strings in JavaScript, so `error[404]` and `error['404']` find the same
 * group. The groups differ in shape: 303 has just an `errorToast`, 801 adds a title, content and
 * button text, while 605 and 606 have no `errorToast`, so reading it there gives undefined.
 * `ipAddress` in 605 ends in a space so that the address can follow directly.
 */
export const error = {
  onlineService: 'Suporte online',
  returnIndex: 'Voltar ao início',
  errorToast:
    'Desculpe, o tempo de carregamento esgotou. Volte à página anterior ou atualize e tente novamente',
  303: { errorToast: 'Erro de rede. Reinicie o aplicativo' },
  309: { errorToast: 'Não é possível acessar o aplicativo: servidor ou endereço DNS não encontrado' },
  310: { errorToast: 'Não é possível acessar o aplicativo: servidor ou endereço DNS não encontrado' },
  400: { errorToast: 'Parâmetros da solicitação incorretos' },
  404: {
    errorToast: 'O endereço solicitado não existe',
    pageDoesNotExist: 'Desculpe, a página não foi encontrada',
    contactCustomerService: 'Volte ao início e tente novamente',
  },
  500: { errorToast: 'Erro no serviço' },
  502: { errorToast: 'Erro de rede. Troque de rede ou atualize a página e tente novamente' },
  603: { errorToast: 'Erro de rede. Troque de rede ou atualize a página e tente novamente' },
  605: {
    blockingAccess: 'Acesso proibido na sua região (605)',
    unableService:
      'Sua região está fora da nossa área de atendimento. No momento não podemos oferecer nossos serviços a você!',
    ipAddress: 'Endereço IP: ',
  },
  606: {
    kickedOut: 'Você foi desconectado...',
    forcedPlayContactService:
      'Sua conta pode ter sido acessada em outro local ou ficou inativa por muito tempo, por isso você foi desconectado. Em caso de dúvida, entre em contato com o nosso suporte.',
    onlineService: 'Suporte online',
    notSetService: noService,
  },
  607: {
    errorToast: 'Envio repetido',
    suspendAccess: 'Site em manutenção, acesso suspenso',
    systemUpgradeCustomerService:
      'Desculpe! O sistema está sendo atualizado e o acesso está temporariamente suspenso. Voltaremos em breve! Em caso de dúvida, entre em contato com o nosso suporte.',
    notSetService: noService,
    onlineService: 'Suporte online',
  },
  801: {
    errorToast: 'Tempo de conexão esgotado',
    title: 'Desculpe, o tempo de carregamento esgotou',
    content: 'Toque para tentar novamente',
    btnTxt: 'Tentar novamente',
  },
};
