/*
 * Draws one comment as a row: a pressable part with the level badge, the author, an optional
 * addressee and the text, and under it the time and the like button. The row keeps no state; it
 * reads the record and hands presses to its two callbacks. The like button stands outside the
 * pressable part, so a like does not also pick the comment for an answer. A level that is missing
 * or has no digits is shown as 0.
 */
import { ImageBackground, StyleSheet, Text, View } from 'react-native';
import { AppPressable } from '@/common/components/AppPressable';
import { t } from '@/core/i18n/i18n';
import { showTime } from '../infoUtils/showTime';
import { LikeButton } from '../infoWidgetKit/LikeButton';
import type { CommentRecord } from '../request/records';
import { theme } from '../theme/infoTheme';

/** The number in a level such as "VIP12". */
export const levelOf = ({ vipLevel }: CommentRecord): number => Number(/\d+/.exec(vipLevel ?? '')?.[0] ?? 0);

/**
 * The picture stretches with the text, from a width of 34 upwards, and the left padding of 17
 * keeps the text out of the left half of the narrowest badge.
 */
export const LevelBadge = ({ picture, text }: { picture: number; text: string | number }) => (
  <ImageBackground source={picture} style={styles.level} imageStyle={styles.fill} resizeMode="stretch">
    <Text style={styles.levelText} numberOfLines={1}>
      {text}
    </Text>
  </ImageBackground>
);

interface Props {
  comment: CommentRecord;
  /**
   * Leaves out the hairline above the row, which otherwise parts it from the one before.
   */
  isFirst: boolean;
  /** Answers it. */
  onPress: () => void;
  onLike: () => void;
}

export function CommentRow({ comment, isFirst, onPress, onLike }: Props) {
  // An empty nickname gives way to userName just as a missing one does, and an empty replyTo draws
  // no addressee.
  const { own, nickname, userName, replyTo, content, createTime, isLike, likeCount } = comment;
  return (
    <View style={[styles.row, !isFirst && styles.next]}>
      <AppPressable style={styles.words} onPress={onPress}>
        <LevelBadge picture={theme.COMMON_IMG_LEVEL01} text={levelOf(comment)} />
        <Text style={styles.content}>
          <Text style={styles.author}>{own ? t('view.info.program.me') : nickname || userName}</Text>
          {replyTo ? <Text style={styles.target}>{` @${replyTo}`}</Text> : null}
          <Text style={styles.author}>{' ： '}</Text>
          {content}
        </Text>
      </AppPressable>
      <View style={styles.foot}>
        <Text style={styles.muted}>{showTime(createTime)}</Text>
        <LikeButton isLiked={Boolean(isLike)} count={likeCount} onPress={onLike} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { minHeight: 78, paddingVertical: 10, gap: 8 },
  next: { borderTopWidth: StyleSheet.hairlineWidth, borderColor: theme.themes_18 },
  words: { flexDirection: 'row', gap: 8 },
  level: {
    minWidth: 34,
    height: 18,
    paddingLeft: 17,
    paddingRight: 5,
    alignItems: 'center',
    justifyContent: 'center',
  },
  // In a browser a picture keeps its own width otherwise, and covers the name beside it.
  fill: { width: '100%' },
  levelText: { fontSize: 10, lineHeight: 14, fontWeight: 'bold', color: theme.com_9 },
  content: { flex: 1, fontSize: 14, lineHeight: 20, color: theme.themes_15 },
  author: { color: theme.themes_s03 },
  target: { color: theme.themes_1 },
  foot: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  muted: { fontSize: 12, color: theme.themes_8 },
});
