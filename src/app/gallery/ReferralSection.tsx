import { StyleSheet, View } from 'react-native';
import type { MyShareData } from '@/api/share';
import { setCurrent } from '@/core/line/currentLine';
import { MyShareTabV1 } from '@/features/referral/myShare/MyShareTabV1';
import { useAppSelector } from '@/store/hooks';

// The site that serves the gallery draws the picture of the code.
if (globalThis.location) setCurrent({ currentPreUrl: globalThis.location.origin }, true);

type Props = Parameters<typeof MyShareTabV1>[0];

const data: MyShareData = {
  shareCode: 'KF12OI',
  shareUrl: 'https://site.example/invite/?c=KF12OI',
  shareMsg: '邀请好友加入，领取推荐奖励。',
  shareUserNum: 8,
  preDayRecommendMonty: 36,
  preDayShareMoney: 0,
  shareMoney: '187.88',
  ids: ['1'],
};

// Nothing is claimed here.
const store = {
  getMyShare: async () => ({ code: '0', data, message: '' }),
  getUnReceiveReward: async () => undefined,
} as unknown as Props['store'];

/** How members of the programme's first generation hand on their link. No screen of the app shows it. */
export default function ReferralSection() {
  const config = useAppSelector((state) => state.config);
  return (
    <View style={styles.page}>
      <MyShareTabV1
        store={store}
        redux={{ config: { ...config, showReward: true, showDividend: true } }}
        action={{}}
      />
    </View>
  );
}

const styles = StyleSheet.create({ page: { height: 900 } });
