export const enterGame = {
  enterGame: 'Estamos reuniendo su buena suerte',
  menuView: {
    refresh: 'Actualizar',
    outTo: 'Salir',
    collection: 'Favorito',
    shouldQuit: '¿Desea salir?',
    exit: 'Salir',
    screen: 'Girar',
    quit: 'Salir',
  },
  gameRatioTip: {
    tip: 'Aviso',
    content: 'Este juego implica conversión de moneda.',
    enter: 'Confirmar',
    cancel: 'Salir',
  },
  gameAmountTip: {
    title: 'Monto a transferir al juego',
    subTitle: 'Transferir',
    amountPlaceholder: 'Ingrese el monto',
  },
};
