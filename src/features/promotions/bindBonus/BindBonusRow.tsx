/*
 * Draws one bonus offer as a row: the picture when the offer has one, then its name beside a
 * button. The state handed in decides the button's text, its colour and whether it can be pressed.
 * The row keeps no state of its own and passes presses on the picture and the button up through
 * separate callbacks.
 */
import { StyleSheet, Text, View } from 'react-native';
import type { BindBonusConf } from '@/api/activity';
import { AppPressable } from '@/common/components/AppPressable';
import { RemoteImage } from '@/common/components/RemoteImage';
import { t } from '@/core/i18n/i18n';
import { AppTheme } from '@/theme/AppTheme';
import { inkOn } from '@/theme/engine/contrast';
import { onPage } from '@/theme/ink';
import type { OfferState } from './bindOffers';

interface Props {
  offer: BindBonusConf;
  state: OfferState;
  onPress: () => void;
  onPicture: () => void;
}

/** One offer: its picture, to be looked at, and what the member can do about it. */
export function BindBonusRow({ offer: { name, url }, state, onPress, onPicture }: Props) {
  const fill = FILLS[state];
  // The state is the last part of the text's key, so a new state needs a text too: 'goBind' reads
  // view.local.promotion.bindJackpotApply.goBind.
  const label = t(`view.local.promotion.bindJackpotApply.${state}`);
  // Only a bonus already received locks the button. A press on 'notQualified' still reaches
  // onPress, so the caller has to deal with it.
  const hasHad = state === 'hasReceive';
  return (
    <View style={styles.row}>
      {url ? (
        <AppPressable onPress={onPicture} aria-label={name}>
          <RemoteImage uri={url} style={styles.picture} />
        </AppPressable>
      ) : null}
      <View style={styles.line}>
        <Text style={styles.name} numberOfLines={1}>
          {name}
        </Text>
        <AppPressable
          style={[styles.button, { backgroundColor: fill }]}
          hitSlop={{ top: 6, bottom: 6 }}
          disabled={hasHad}
          onPress={onPress}
          aria-label={`${label} ${name}`}
        >
          <Text style={[styles.buttonText, { color: inkOn(fill, '#ffffff') }]} numberOfLines={1}>
            {label}
          </Text>
        </AppPressable>
      </View>
    </View>
  );
}

const { PROMPT_FONT_COLOR, BUTTON_DISABLED_BG_COLOR, PRIMARY_BTN } = AppTheme;

/**
 * Needs one colour for each OfferState, since the row looks up FILLS[state] with no fallback. The
 * ink of the button's text is then worked out from the colour found.
 */
const FILLS = {
  notQualified: PROMPT_FONT_COLOR,
  receive: PROMPT_FONT_COLOR,
  hasReceive: BUTTON_DISABLED_BG_COLOR,
  goBind: PRIMARY_BTN,
};

const styles = StyleSheet.create({
  row: {
    paddingHorizontal: 10,
    paddingTop: 10,
    borderBottomWidth: 4,
    borderBottomColor: AppTheme.PROMOTION_LIST_BORDER_COLOR,
  },
  picture: { width: '100%', aspectRatio: 1 / 0.56, borderRadius: 10 },
  line: { minHeight: 56, flexDirection: 'row', alignItems: 'center', gap: 12, paddingHorizontal: 4 },
  name: { flex: 1, fontSize: 15, fontWeight: '500', color: onPage(AppTheme.MAIN_TXT_COLOR) },
  button: {
    minWidth: 84,
    height: 32,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: 14,
    borderRadius: 16,
  },
  buttonText: { fontSize: 14 },
});
