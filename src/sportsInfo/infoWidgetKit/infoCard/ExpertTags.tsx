import { StyleSheet } from 'react-native';
import { joined } from '@/common/tools/joined';
import { t } from '@/core/i18n/i18n';
import type { SchemeRecord } from '../../request/records';
import { Tag } from '../Tag';

const LONGEST_STREAK = 10;

interface Props {
  data: Pick<SchemeRecord, 'tag' | 'redContinuous' | 'hotStatus'>;
  /** Streaks in their full length: cards have no room for more than ten. */
  isWhole?: boolean;
}

/** What an expert is praised for, at most three things. */
export function ExpertTags({ data: { tag, redContinuous, hotStatus }, isWhole }: Props) {
  const streak = Number(redContinuous) || 0;
  const told = isWhole ? streak : Math.min(streak, LONGEST_STREAK);
  return (
    <>
      {tag ? <Tag label={tag} tagStyle={styles.tag} /> : null}
      {streak > 0 ? (
        <Tag label={joined(told, t('view.info.common.streak'))} type={1} tagStyle={styles.tag} />
      ) : null}
      {hotStatus === 1 ? <Tag label={t('view.info.common.hot')} type={2} tagStyle={styles.tag} /> : null}
    </>
  );
}

const styles = StyleSheet.create({ tag: { flexShrink: 1, maxWidth: 116 } });
