/*
 * Draws the picture at the head of the panel with a title and some words about the streak. A
 * running streak shows its number of days; without one, a `maxNum` above zero brings a subtitle,
 * and otherwise there is an invitation from the theme or the translations. A missing detail counts
 * as zero for both numbers, so visitors get the invitation.
 */
import { Image, StyleSheet, Text, View } from 'react-native';
import type { SignDetail } from '@/api/task';
import { t } from '@/core/i18n/i18n';
import { UIMacro } from '@/core/screenMetrics';
import { AppTheme } from '@/theme/AppTheme';
import { readable } from '@/theme/engine/contrast';
import { operatorHas } from '@/theme/operatorTraits';

/** How the member's streak stands. */
export function SignHeader({ detail: { continueNum = 0, maxNum = 0 } = {} }: { detail?: SignDetail }) {
  const title = t('view.local.home.sign.signEveryDay');
  const invitation = AppTheme.SIGNEVERYDAY || t('view.local.home.sign.getGoldCoins');
  return (
    <View style={styles.header}>
      <Image source={isLight ? lightPicture : picture} style={styles.picture} />
      <Text style={styles.title} role="heading" numberOfLines={1}>
        {title}
      </Text>
      <Text style={styles.line} numberOfLines={2}>
        {continueNum > 0 ? (
          <>
            {t('view.local.home.sign.continueSignFront').trim()}
            <Text style={styles.number}>{` ${continueNum} `}</Text>
            {t('view.local.home.sign.continueSignTail').trim()}
          </>
        ) : maxNum > 0 ? (
          t('view.local.home.sign.subTitle')
        ) : // Some languages have the same words for both.
        invitation === title ? null : (
          invitation
        )}
      </Text>
    </View>
  );
}

/**
 * One trait picks the picture, the text colour and `ground`. They have to change as a set: the
 * number's colour is chosen against `ground`, which describes the matching picture.
 */
const isLight = operatorHas('paleSignIn');
const picture = require('@/images/sign/header.webp');
const lightPicture = require('@/images/sign/header_light.webp');
const { WIDTH_PERCENT } = UIMacro;
const color = isLight ? '#000' : '#fff';
/** The palest and the deepest colour of the picture where the text stands. */
const ground = isLight ? ['#FFD470', '#FFB63B'] : ['#CE3949', '#A6153B'];

/**
 * The picture is laid out absolutely and fills the header, so it takes no room and the texts
 * settle at the bottom, over it.
 */
const styles = StyleSheet.create({
  header: {
    height: 160 * WIDTH_PERCENT,
    justifyContent: 'flex-end',
    alignItems: 'center',
    paddingHorizontal: 14 * WIDTH_PERCENT,
    paddingBottom: 12 * WIDTH_PERCENT,
  },
  picture: { ...StyleSheet.absoluteFill, width: '100%', height: '100%' },
  title: { fontSize: 20 * WIDTH_PERCENT, fontWeight: 'bold', color },
  line: { marginTop: 4, fontSize: 13 * WIDTH_PERCENT, textAlign: 'center', color },
  number: {
    fontSize: 16 * WIDTH_PERCENT,
    fontWeight: 'bold',
    color: readable(AppTheme.SIGN.continue_num_color || '#FFEB00', ...ground),
  },
});
