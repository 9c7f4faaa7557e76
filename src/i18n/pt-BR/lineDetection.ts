/*
 * Holds the Brazilian Portuguese texts for finding a server and entering the app, with a title and
 * message for each kind of connection failure. Some texts go through helpers that take more than
 * one wording.
 */
import { builder } from '../builder';
import { faultReport } from '../builders/faultReport';
import { liveVoice } from '../builders/liveVoice';

/**
 * `liveVoice` gets the plain wording first and the one about a live model second, so the order
 * matters. The `faultReport` template has the IP in slot 0 and the version in slot 1, and the
 * second argument says that a value could not be obtained. `guestEnter` ends in a space because
 * `formalAccount` completes its sentence.
 */
export const lineDetection = {
  experience: 'Começar agora',
  retry: 'Tentar novamente',
  checkDetail: 'Ver detalhes',
  close: 'Fechar',
  checking: liveVoice('Obtendo conexão, aguarde um momento...', 'A modelo está a caminho...'),
  checkingSuccess: liveVoice('Conexão estabelecida, entrando...', 'A modelo está quase chegando...'),
  checkedLoading: 'Conexão estabelecida, carregando...',
  loading: 'Carregando...',
  entering: liveVoice('Entrando...', 'A modelo está entrando...'),
  skip: builder`Pular em ${0}`,
  error: {
    network: {
      title: 'Falha na conexão de rede',
      message: 'Não foi possível conectar à rede. Verifique sua conexão e tente novamente!',
    },
    line: {
      title: 'Nenhum servidor disponível',
      message: 'Não foi possível obter um servidor. Verifique sua conexão e tente novamente!',
    },
    host: {
      title: 'Falha ao conectar ao servidor',
      message: faultReport(
        builder`Ocorreu um erro desconhecido. Entre em contato com o suporte online e forneça as seguintes informações:\n IP atual: ${0}\n Versão: v${1}`,
        'Não foi possível obter',
      ),
    },
    checkDo: {
      title: 'O servidor não respondeu',
      message: 'O teste do servidor falhou. Verifique sua conexão e tente novamente!',
    },
  },
  guestEnter: 'Você está no modo visitante. Recomendamos atualizar para uma ',
  formalAccount: 'conta oficial',
};
