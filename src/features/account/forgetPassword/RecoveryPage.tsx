import type { ComponentProps, ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { NavHeader } from '@/common/components/header/NavHeader';
import { AppTheme } from '@/theme/AppTheme';
import { HEADER_INK } from '@/theme/ink';

interface Props extends Pick<ComponentProps<typeof NavHeader>, 'backRoute' | 'closeButton'> {
  title: string;
  /** Some themes give the later pages a flat header. */
  isFlat?: boolean;
  children: ReactNode;
}

/** The frame of the pages that lead to a new password. */
export function RecoveryPage({ title, isFlat = false, children, ...header }: Props) {
  const flat = isFlat ? AppTheme.HEADER_FORGETPOSSWORDSMS_BG_COLOR : undefined;
  return (
    <View style={styles.page}>
      <NavHeader {...header} backgroundColor={flat} darkIcon={Boolean(flat) && !AppTheme.DARKCOLOR}>
        <Text style={[styles.title, flat && styles.onPage]} numberOfLines={1} role="heading">
          {title}
        </Text>
      </NavHeader>
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: AppTheme.MAIN_BG_COLOR },
  title: { fontSize: 18, textAlign: 'center', color: HEADER_INK },
  onPage: { color: AppTheme.MAIN_TXT_COLOR },
});
