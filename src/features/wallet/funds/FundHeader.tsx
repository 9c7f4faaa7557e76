/*
 * Shows the navigation bar with the title on top of a fund page, as the `funds` parameters in the
 * page's history ask for it.
 */
import { StyleSheet, Text, View } from 'react-native';
import { NavHeader } from '@/common/components/header/NavHeader';
import { paramsOf } from '@/core/navigation/convertHistory';
import { HEADER_INK } from '@/theme/ink';
import { useFundController } from './FundContext';

/** For a fund page that stands alone. */
export function FundHeader() {
  const { isHeader, title, backButton = false } = paramsOf(useFundController().history, 'funds');
  // Nothing is drawn unless the parameters set `isHeader`; `backButton` alone, false when left
  // out, brings no header.
  if (!isHeader) return null;
  return (
    <View style={styles.header}>
      <NavHeader backButton={backButton}>
        <Text style={styles.title} numberOfLines={1} role="heading">
          {title}
        </Text>
      </NavHeader>
    </View>
  );
}

const styles = StyleSheet.create({
  header: { alignSelf: 'stretch' },
  title: { fontSize: 18, textAlign: 'center', color: HEADER_INK },
});
