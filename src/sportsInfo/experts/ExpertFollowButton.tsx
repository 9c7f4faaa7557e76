/*
 * Draws a pill that shows whether an expert is followed and passes the tap on. It keeps no state:
 * colour, label and aria-pressed all come from isFollowed, so they change together once the caller
 * passes a new value.
 */
import { StyleSheet, Text } from 'react-native';
import { AppPressable } from '@/common/components/AppPressable';
import { t } from '@/core/i18n/i18n';
import { theme } from '../theme/infoTheme';

interface Props {
  isFollowed: boolean;
  onPress: () => void;
}

/** Follows an expert from their own page. */
export const ExpertFollowButton = ({ isFollowed, onPress }: Props) => (
  <AppPressable
    style={[styles.button, isFollowed && styles.followed]}
    onPress={onPress}
    hitSlop={9}
    aria-pressed={isFollowed}
  >
    <Text style={[styles.text, isFollowed && styles.followedText]} numberOfLines={1}>
      {t(isFollowed ? 'view.info.common.followed' : 'view.info.common.follow')}
    </Text>
  </AppPressable>
);

/**
 * The pill is 26 high, and a hitSlop of 9 on both sides makes 26 + 18 = 44 to touch.
 */
const styles = StyleSheet.create({
  button: {
    height: 26,
    minWidth: 56,
    paddingHorizontal: 10,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 13,
    backgroundColor: theme.themes_12,
  },
  followed: { backgroundColor: theme.themes_18 },
  // White on the orange can't be read.
  text: { fontSize: 12, fontWeight: 'bold', color: theme.com_9 },
  followedText: { color: theme.themes_15 },
});
