/*
 * Draws the ways to pay in as a wrapping grid of four to a row that acts as one group of radio
 * buttons. It keeps no state of its own: the owner passes the chosen code, and a press hands the
 * pressed channel back, so the mark moves only when the owner draws again with another code. Offer
 * and recommendation lie over a cell without taking room in its column. Sizes are worked out when
 * the module loads.
 */
import { StyleSheet, Text, View } from 'react-native';
import { AppPressable } from '@/common/components/AppPressable';
import { RemoteImage } from '@/common/components/RemoteImage';
import { t } from '@/core/i18n/i18n';
import { UIMacro } from '@/core/screenMetrics';
import type { ChannelChoice } from '@/store/slices/depositReducer';
import { AppTheme } from '@/theme/AppTheme';
import { changeOpacity } from '@/theme/changeOpacity';
import { inkOn, readable } from '@/theme/engine/contrast';
import { channelLook } from './choiceLook';

interface Props {
  channels: readonly ChannelChoice[];
  /** The code of the channel by which the member will pay. */
  chosen?: string;
  /**
   * Gets the whole channel, not just its code, and also when the pressed one is chosen already.
   */
  onChoose: (channel: ChannelChoice) => void;
}

/** The ways to pay in. */
export function DepositChannelList({ channels, chosen, onChoose }: Props) {
  return (
    <View style={styles.grid} role="radiogroup">
      {channels.map((channel) => {
        // With no `chosen` no cell is marked. The code is also the React key, so two channels with
        // the same code would clash.
        const isChosen = channel.code === chosen;
        const { box, ink } = isChosen ? channelLook.chosen : channelLook.plain;
        return (
          <AppPressable
            key={channel.code}
            style={[styles.cell, box]}
            onPress={() => onChoose(channel)}
            role="radio"
            aria-checked={isChosen}
            aria-label={channel.name}
          >
            {channel.discount ? (
              <Text style={styles.offer} numberOfLines={1}>
                {t('view.local.deposit.deposit.saveGivePreferential')}
              </Text>
            ) : null}
            <RemoteImage uri={channel.iconUrl} style={styles.icon} resizeMode="contain" placeholder={false} />
            {channel.recommend && channel.recommendImg ? (
              <RemoteImage
                uri={channel.recommendImg}
                style={styles.recommended}
                resizeMode="contain"
                placeholder={false}
              />
            ) : null}
            <Text style={[styles.name, { color: ink }]} numberOfLines={2}>
              {channel.name}
            </Text>
          </AppPressable>
        );
      })}
    </View>
  );
}

/**
 * The offer's ink is picked for the promotion colour first; the style below then fits the
 * background to that ink, so the two have to be derived in this order.
 */
const OFFER_INK = inkOn(AppTheme.SAVING_PROMOTION, '#fff');
/**
 * Read once at loading: a later change of the screen's width doesn't reach these styles.
 */
const { SCREEN_WIDTH, WIDTH_PERCENT } = UIMacro;
const MARGIN = 15;
const GAP = 5;
const COLUMNS = 4;

/**
 * On a screen 375 wide a cell gets (375 - 30 - 15) / 4 - 0.01 = 82.49. Four cells and three gaps
 * make 344.96, just under the 345 there are; without the 0.01, rounding could push the fourth cell
 * to the next row. A `paddingTop` of 14 keeps the icon below the offer's line of 13.
 */
const styles = StyleSheet.create({
  grid: { flexDirection: 'row', flexWrap: 'wrap', gap: GAP, paddingHorizontal: MARGIN },
  cell: {
    width: (SCREEN_WIDTH - 2 * MARGIN - (COLUMNS - 1) * GAP) / COLUMNS - 0.01,
    // Clear of the offer, whose text is as small as can be read everywhere.
    minHeight: 25 + 49 * WIDTH_PERCENT,
    alignItems: 'center',
    gap: 3,
    paddingHorizontal: 3,
    paddingTop: 14,
    paddingBottom: 5,
    borderWidth: 1,
    borderRadius: 6,
    overflow: 'hidden',
    boxShadow: `0px 1px 5px ${changeOpacity(AppTheme.DEPOSIT_CHANNEL.shadowColor, 0.08)}`,
  },
  offer: {
    position: 'absolute',
    top: 0,
    left: 0,
    right: 0,
    zIndex: 1,
    fontSize: 9,
    lineHeight: 13,
    textAlign: 'center',
    color: OFFER_INK,
    // Text as small as this needs more of a contrast than the colour may give.
    backgroundColor: readable(AppTheme.SAVING_PROMOTION, OFFER_INK),
  },
  icon: { width: 33 * WIDTH_PERCENT, height: 33 * WIDTH_PERCENT },
  name: { fontSize: 12 * WIDTH_PERCENT, lineHeight: 16 * WIDTH_PERCENT, textAlign: 'center' },
  recommended: { position: 'absolute', right: 0, bottom: 0, width: 30, height: 30 },
});
