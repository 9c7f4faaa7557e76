/*
 * Draws one match as a card and opens it at a press. The awaited placeholder gets loading dots
 * instead, and a match without a link gets a card without the bet button. The press goes through
 * `usePressOn` to `open`, which looks at the store only then and picks the login dialog, a web
 * address or the game. Colours and styles are worked out once from the theme, when the module
 * loads, so a later change of the theme's values doesn't reach them.
 */
import { Image, StyleSheet, Text, View } from 'react-native';
import type { RecommendMatch } from '@/api/gameTypes';
import { AppPressable } from '@/common/components/AppPressable';
import { gradientFill } from '@/common/components/gradientFill';
import { LoadingDots } from '@/common/components/overlay/LoadingDots';
import { RemoteImage } from '@/common/components/RemoteImage';
import { usePressOn } from '@/common/tools/usePressOn';
import { t } from '@/core/i18n/i18n';
import { openLoginDialog } from '@/core/navigation/entrance';
import { navigation } from '@/core/navigation/navigation';
import { UIMacro } from '@/core/screenMetrics';
import { themeStyles } from '@/core/themeStyles';
import { launchGame } from '@/features/games/launch/launchGame';
import { currentStore } from '@/store/currentStore';
import { AppTheme } from '@/theme/AppTheme';
import { changeOpacity } from '@/theme/changeOpacity';
import { solidColour } from '@/theme/colour';
import { contrast, inkOn, readableUnder } from '@/theme/engine/contrast';
import type { Gradient } from '@/theme/themeValues';
import { AWAITED } from './homeData';
import { cardColours, DOTS_ROOM, MATCH_HEIGHT, onCard } from './matchCardLook';

const { WIDTH_PERCENT } = UIMacro;
const { sportStyle } = themeStyles;
/**
 * A theme can hide the carousel's arrows with a display of 'none', and the card's side padding
 * then falls from 30 to 10. A theme that says nothing about them counts as having arrows, since
 * undefined isn't 'none'.
 */
const hasArrows = sportStyle.pBtnIcon?.display !== 'none';

/** Takes the member to where the match can be bet on. */
function open(match: RecommendMatch): void {
  // The order matters. A visitor gets the login dialog whatever the match holds, and
  // `customizeUrl` goes before `gameLink` where both are there. With neither, a member's press
  // does nothing.
  if (!currentStore().getState().user.isLogin) openLoginDialog();
  else if (match.customizeUrl) navigation.push('openLink', { url: match.customizeUrl });
  else if (match.gameLink) void launchGame(match, 'home');
}

/**
 * Serves both sides of the card, so hosts and guests look alike. A name has two lines at most;
 * what is longer is cut.
 */
function Team({ logo, name }: { logo?: string; name?: string }) {
  return (
    <View style={styles.team}>
      <RemoteImage
        uri={logo}
        style={styles.logo}
        resizeMode="contain"
        placeholder={false}
        defaultImage={require('@/images/icon_api_tab.webp')}
      />
      <Text style={[styles.name, sportStyle.teamText]} numberOfLines={2}>
        {name}
      </Text>
    </View>
  );
}

/** A match: who plays whom, and when. */
export function MatchCard({ match }: { match: RecommendMatch }) {
  // This has to stay above the early return: React wants the same hooks at each render, and a card
  // may turn from awaited into a real match.
  const press = usePressOn(match, open);
  // Compared by identity, so only that very object shows the dots. A copy of it, or an empty
  // match, is drawn as a card. Both forms share `styles.size`, which keeps the height the same
  // when the match arrives.
  if (match === AWAITED) {
    return (
      <View style={[styles.size, styles.awaited]}>
        <View style={styles.dots}>
          <LoadingDots />
        </View>
      </View>
    );
  }
  // Each of these may be missing, as the carousel passes an empty object for an index without a
  // match. The card then has no names, no time and no button.
  const { hostTeamLogo, hostTeamName, guestTeamLogo, guestTeamName, matchType, startTime } = match;
  // The whole card takes the press; the bet button inside is only a picture of one. It appears on
  // the same two fields that `open` goes by, so a member sees it just where a press leads on.
  // `styles.size` comes last, so that the theme's wrapper can't change the height.
  return (
    <AppPressable style={[styles.card, sportStyle.itemWrapper, styles.size]} {...press}>
      <Team logo={hostTeamLogo} name={hostTeamName} />
      <View style={[styles.middle, sportStyle.matchWrapper]}>
        <Text style={styles.fact} numberOfLines={2}>
          {matchType}
        </Text>
        <Text style={styles.fact} numberOfLines={1}>
          {startTime?.date}
          {'  '}
          {startTime?.time}
        </Text>
        {match.gameLink || match.customizeUrl ? (
          <View style={[styles.bet, AppTheme.HOT_MODULE_BTN ? null : styles.pill]}>
            {AppTheme.HOT_MODULE_BTN ? (
              <Image source={AppTheme.HOT_MODULE_BTN} style={styles.picture} />
            ) : null}
            <Text style={styles.betText} numberOfLines={1} adjustsFontSizeToFit>
              {t('view.local.home.startBet')}
            </Text>
          </View>
        ) : null}
      </View>
      <Team logo={guestTeamLogo} name={guestTeamName} />
    </AppPressable>
  );
}

const { BUTTON_PRIMARY_FONT_COLOR: betText, RECOMMEND_BTNCOLOR } = AppTheme;
/**
 * A theme's own fill goes before the two blues, which are first fitted to the colour of the text.
 */
const betFill: Gradient = RECOMMEND_BTNCOLOR || readableUnder(betText, ['#4AA0FE', '#0A7DFE']);
/**
 * Taken from the fill that was chosen in the end, so it must come after it. The line round the
 * button uses the same ink at half strength.
 */
const betInk = inkOn(betFill, betText);
/** Some themes' button is as dark, or as pale, as the card: a line round it shows that it is one. */
const isLost = cardColours.every((colour) => contrast(solidColour(betFill), colour) < 1.6);

/**
 * The pill gets its line only if each of the card's colours is too close to the fill: contrasts of
 * 1.2 and 1.5 draw it, 1.2 and 1.8 don't. Where `isLost` is false, spreading it adds nothing.
 */
const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-evenly',
    paddingHorizontal: hasArrows ? 30 : 10,
    paddingBottom: DOTS_ROOM,
  },
  size: { height: MATCH_HEIGHT },
  awaited: { alignItems: 'center', justifyContent: 'center' },
  dots: { width: 34 },
  team: { width: 80 * WIDTH_PERCENT, flexShrink: 1, alignItems: 'center', gap: 4 },
  logo: { width: 40, height: 40 },
  name: {
    fontSize: 12,
    lineHeight: 15,
    textAlign: 'center',
    color: onCard(AppTheme.HOT_MODULE_TITLE_COLOR ?? AppTheme.MAIN_TXT_COLOR),
  },
  middle: { maxWidth: '45%', alignItems: 'center', gap: 3 },
  fact: {
    fontSize: 12,
    lineHeight: 15,
    textAlign: 'center',
    color: onCard(AppTheme.TAB_TEXT_COLOR ?? AppTheme.ASSIST_FONT_COLOR),
  },
  bet: { minWidth: 80, height: 20, marginTop: 3, alignItems: 'center', justifyContent: 'center' },
  pill: {
    borderRadius: 10,
    paddingHorizontal: 10,
    ...gradientFill(betFill, AppTheme.RECOMMEND_ANGLE || 0),
    ...(isLost && { borderWidth: 1, borderColor: changeOpacity(betInk, 0.5) }),
  },
  picture: { position: 'absolute', width: '100%', height: '100%' },
  betText: { fontSize: 12, color: betInk },
});
