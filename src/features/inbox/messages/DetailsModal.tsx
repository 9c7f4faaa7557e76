/*
 * Shows one message in a full modal. There are two separate waits: ListLoading stands in while the
 * message is fetched, and the fallback text while the module that draws it is loaded.
 */
import { StyleSheet, Text } from 'react-native';
import { FullModal } from '@/common/components/modal/FullModal';
import { ListLoading } from '@/common/components/records/ListNotice';
import { lazyView } from '@/core/lazyView';
import { AppTheme } from '@/theme/AppTheme';
import { onPage } from '@/theme/ink';
import type { DetailsProps } from './Details';

/**
 * Must stand before Details, whose fallback element reads styles.waiting as soon as the module
 * runs.
 */
const styles = StyleSheet.create({
  waiting: { padding: 15, fontSize: 14, color: onPage(AppTheme.ASSIST_FONT_COLOR) },
});

const Details = lazyView(() => import('./Details'), <Text style={styles.waiting}>Loading...</Text>);

interface Props extends DetailsProps {
  /**
   * The modal's heading; the message's own title travels as messageTitle.
   */
  title: string;
  /** The message is still on its way. */
  isLoading?: boolean;
  onClose: () => void;
}

/** One message over everything else. */
export function DetailsModal({ title, isLoading, onClose, ...details }: Props) {
  return (
    <FullModal title={title} onClose={onClose}>
      {isLoading ? <ListLoading /> : <Details {...details} />}
    </FullModal>
  );
}
