/**
 * Holds the Brazilian Portuguese texts around starting a game: the waiting line, the menu, and the
 * notices on currency conversion and transfer amount.
 */
export const enterGame = {
  enterGame: 'Estamos preparando sua sorte',
  menuView: {
    refresh: 'Atualizar',
    outTo: 'Sair',
    collection: 'Favoritar',
    shouldQuit: 'Deseja sair?',
    exit: 'Sair',
    screen: 'Girar',
    quit: 'Sair',
  },
  gameRatioTip: {
    tip: 'Prompt',
    content: 'Este jogo faz conversão de moeda.',
    enter: 'Confirmar',
    cancel: 'Sair',
  },
  gameAmountTip: {
    title: 'Valor a transferir para o jogo',
    subTitle: 'Transferir',
    amountPlaceholder: 'Digite o valor',
  },
};
