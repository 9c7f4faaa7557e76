import { StyleSheet, View } from 'react-native';
import { LinePage } from '@/common/components/html/LinePage';
import { FullModal } from '@/common/components/modal/FullModal';
import { t } from '@/core/i18n/i18n';
import { openLogin } from '@/core/navigation/entrance';

interface Props {
  /** A path on the site's server. */
  recordDetailsURL: string;
  onDetailsModalCloseHandel: (url: null) => void;
}

/** A bet as the site's own page tells of it. */
export default function BettingRecordDetails({ recordDetailsURL, onDetailsModalCloseHandel }: Props) {
  return (
    <FullModal
      title={t('view.local.bettingRecord.bettingRecordDetails')}
      onClose={() => onDetailsModalCloseHandel(null)}
    >
      <View style={styles.page}>
        {/* The site's login page has no place here: a shell with a form of its own may show that. */}
        <LinePage path={recordDetailsURL} onLogin={() => openLogin({ closeAble: false }, () => undefined)} />
      </View>
    </FullModal>
  );
}

const styles = StyleSheet.create({ page: { flex: 1 } });
