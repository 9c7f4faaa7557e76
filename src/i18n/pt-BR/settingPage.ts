/*
 * Supplies the Brazilian Portuguese texts of the settings page and its "about us" part; one value
 * comes from the platform settings instead of being written here.
 */
import { settings } from '@/platform/settings';

/**
 * The last entry reads `settings.licenceEn` once, when this module is first evaluated, so a later
 * assignment to that setting does not reach this object. `alreadyNew` ends in a colon without a
 * space, ready for a version after it.
 */
export const settingPage = {
  setUp: 'Configurações',
  aboutUs: 'Sobre nós',
  registrationTerms: 'Termos de cadastro',
  logOut: 'Sair da conta',
  knocks: 'Bloqueio por gesto',
  voice: 'Som',
  push: 'Notificações',
  checkVersion: 'Verificar versão',
  alreadyNew: 'Já é a versão mais recente:',
  findNewUseVersion: 'Encontrou uma nova versão disponível',
  durnavoAboutUs: 'Sobre a DURNAVO',
  durnavoContent1:
    'A DURNAVO é um grande cassino online em rápido crescimento e muito querido pelos jogadores. Reúne cassino ao vivo, slots, loterias, jogos de cartas, jogos de pesca, esportes e e-sports.',
  durnavoContent2:
    'A DURNAVO trabalha com fornecedores de jogos reconhecidos para oferecer a melhor experiência e cumpre rigorosamente as regras da licença de jogos, para que todo jogo seja justo.',
  durnavoContent3:
    'A DURNAVO age com honestidade e coloca o cliente em primeiro lugar. Nossa missão é oferecer a cada membro um ambiente de entretenimento seguro, prático e agradável.',
  durnavoVerify: settings.licenceEn,
};
