/*
 * Lays up to two badges over a game's picture, a promotion's and the provider's; the place of each
 * depends on whether the other is there.
 */
import { StyleSheet } from 'react-native';
import { RemoteImage } from '@/common/components/RemoteImage';

export interface Marked {
  /** Badges of promotions; the first one shows. */
  activityCover?: readonly string[] | null;
  /** The provider's badge. */
  apiIcon?: string;
}

/** The badges at the top right corner of a game's picture. */
export function GameMarks({ activityCover, apiIcon }: Marked) {
  // A missing, null or empty list gives no badge, and neither does an empty address.
  const activity = activityCover?.[0];
  return (
    <>
      {activity ? (
        <RemoteImage
          uri={activity}
          style={[styles.activity, !apiIcon && styles.alone]}
          resizeMode="contain"
          placeholder={false}
          defaultImage={null}
        />
      ) : null}
      {apiIcon ? (
        <RemoteImage
          uri={apiIcon}
          style={[styles.provider, activity ? styles.below : null]}
          placeholder={false}
          defaultImage={require('@/images/icon_api_tab.webp')}
        />
      ) : null}
    </>
  );
}

/**
 * With both there, the promotion's badge ends at -5 + 18 = 13, so the provider's moves from -5
 * down to 15.
 */
const styles = StyleSheet.create({
  activity: { position: 'absolute', top: -5, right: 4, width: 26, height: 18 },
  alone: { right: -1 },
  provider: { position: 'absolute', top: -5, right: 4, width: 15, height: 15, borderRadius: 7.5 },
  below: { top: 15 },
});
