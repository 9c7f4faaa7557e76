/*
 * Draws the line about the terms below the form, with the agreement's name as a link. Pressing the
 * link sets the one piece of state here, which mounts the clause; closing the clause clears it
 * again.
 */
import { useState } from 'react';
import { Image, StyleSheet, Text, View } from 'react-native';
import { AppPressable } from '@/common/components/AppPressable';
import { t } from '@/core/i18n/i18n';
import { AppTheme } from '@/theme/AppTheme';
import { onPage } from '@/theme/ink';
import { type GetTerms, RegisterClause } from './RegisterClause';

/** Says that a registration agrees to the terms, and opens them. The box is no control: there is no other choice. */
export function RegisterTermsRow({ getTerms }: { getTerms: GetTerms }) {
  // While this is false the clause is not mounted at all, so `getTerms` is merely handed on at
  // that time, and each opening starts with a fresh component.
  const [isOpen, setOpen] = useState(false);
  return (
    <View style={styles.row}>
      <Image source={require('@/images/register_icon_select.webp')} style={styles.box} />
      <Text style={styles.text}>{t('view.local.registerPage.agreedTo')}</Text>
      <AppPressable onPress={() => setOpen(true)} hitSlop={14} role="link">
        <Text style={styles.link}>{t('view.local.registerPage.userRegistrationAgreement')}</Text>
      </AppPressable>
      {isOpen ? <RegisterClause getTerms={getTerms} onClose={() => setOpen(false)} /> : null}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: 5, marginTop: 15 },
  box: { width: 16, height: 16 },
  text: { fontSize: 13, color: AppTheme.MAIN_TXT_COLOR },
  link: { fontSize: 13, color: onPage(AppTheme.OUTSTAND_FONT_COLOR) },
});
