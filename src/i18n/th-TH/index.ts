/*
 * Assembles the whole Thai pack from its section files. `languagePacks` reaches it through a
 * dynamic import, so these sections load when `whole` is called; a static import from code that
 * runs at the start would undo that. `error` and `lineDetection` are the same objects that
 * `startUp` offers, since a module is evaluated once.
 */
import { bettingRecord } from './bettingRecord';
import { common } from './common';
import { container } from './container';
import { customerService } from './customerService';
import { deposit } from './deposit';
import { enterGame } from './enterGame';
import { error } from './error';
import { forgotPassword } from './forgotPassword';
import { game } from './game';
import { gesture } from './gesture';
import { helpCenter } from './helpCenter';
import { home } from './home';
import { inbox } from './inbox';
import { info } from './info';
import { lineDetection } from './lineDetection';
import { mineFavorites } from './mineFavorites';
import { minePage } from './minePage';
import { mySharePage } from './mySharePage';
import { nationalPromotion } from './nationalPromotion';
import { promotion } from './promotion';
import { rebate } from './rebate';
import { redPacket } from './redPacket';
import { registerPage } from './registerPage';
import { securityCenter } from './securityCenter';
import { settingPage } from './settingPage';
import { systemAnnouncement } from './systemAnnouncement';
import { tourist } from './tourist';
import { transactionRecord } from './transactionRecord';
import { vip } from './vip';

/**
 * The shorthand makes each export's name its key under `local`, so renaming an export moves its
 * texts to another path. `LanguagePack` makes every section optional, so one that is imported but
 * not listed here still compiles.
 */
export const thTH = {
  local: {
    bettingRecord,
    customerService,
    common,
    deposit,
    enterGame,
    error,
    forgotPassword,
    game,
    gesture,
    helpCenter,
    home,
    inbox,
    mineFavorites,
    minePage,
    mySharePage,
    nationalPromotion,
    promotion,
    redPacket,
    registerPage,
    securityCenter,
    settingPage,
    systemAnnouncement,
    tourist,
    transactionRecord,
    vip,
    lineDetection,
    rebate,
  },
  container,
  info,
};
