import { StyleSheet, View } from 'react-native';
import { NavHeader } from '@/common/components/header/NavHeader';
import { t } from '@/core/i18n/i18n';
import { ElectronicTabBar } from '../lobby/ElectronicTabBar';
import type { GameTag } from './useTagGameGroups';

interface Props {
  angle: number;
  tag: GameTag;
  onSelect: (tag: GameTag) => void;
}

/** The header with its two tabs in the place of a title. */
export function RecommendTabBar({ angle, tag, onSelect }: Props) {
  const tabs: { key: GameTag; title: string }[] = [
    { key: 'RecommendGame', title: t('view.local.common.game.recommend') },
    { key: 'ActivityGame', title: t('view.local.common.game.strongActivity') },
  ];
  return (
    // The empty end keeps the tabs off the back button.
    <NavHeader angle={angle} closeButton={<View />} contentStyle={styles.header}>
      <ElectronicTabBar
        tabs={tabs}
        selectedTab={tag}
        onSelect={(key) => onSelect(key as GameTag)}
        contentStyle={styles.tabs}
      />
    </NavHeader>
  );
}

const styles = StyleSheet.create({
  header: { paddingRight: 0 },
  tabs: { flexGrow: 1, justifyContent: 'center', paddingHorizontal: 0 },
});
