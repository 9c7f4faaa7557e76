/*
 * Shows a greeting card with a small triangle on top that points up at the shield. The member
 * comes from the security centre's context, so it has to be rendered inside that provider. The
 * card overlaps the header by a negative margin on the triangle.
 */
import { StyleSheet, Text, View } from 'react-native';
import { formStyles } from '@/common/components/form/FormPage';
import { ShadowBoxView } from '@/common/components/ShadowBoxView';
import { t } from '@/core/i18n/i18n';
import { AppTheme } from '@/theme/AppTheme';
import { onPage } from '@/theme/ink';
import { useSecurityCenterController } from '../SecurityCenterContext';

/** Greets the member below the shield that it points to. */
export function SecurityGreetingCard() {
  // A guest is greeted with a general word in place of the username.
  const { username, guestPlayer } = useSecurityCenterController().user;
  return (
    <>
      <View style={styles.pointer} />
      <ShadowBoxView style={[formStyles.card, styles.card]}>
        <Text style={styles.name} numberOfLines={1}>
          {t('view.local.securityCenter.dear')(guestPlayer ? t('view.local.securityCenter.guest') : username)}
        </Text>
        <Text style={styles.text} numberOfLines={2}>
          {t('view.local.securityCenter.subTitleTips')}
        </Text>
      </ShadowBoxView>
    </>
  );
}

/**
 * The triangle is a box without content: its side borders are transparent and its bottom border is
 * coloured, which gives 16 across and 8 high. With a top margin of -28, the card itself begins 20
 * above the header's lower edge.
 */
const POINTER = 8;

const styles = StyleSheet.create({
  pointer: {
    alignSelf: 'center',
    // The card reaches into the header, as high as the shield leaves room.
    marginTop: -POINTER - 20,
    borderLeftWidth: POINTER,
    borderRightWidth: POINTER,
    borderBottomWidth: POINTER,
    borderLeftColor: 'transparent',
    borderRightColor: 'transparent',
    borderBottomColor: AppTheme.SECTION_COLOR,
  },
  card: { minHeight: 65, justifyContent: 'center', gap: 4, paddingVertical: 8 },
  name: { fontSize: 15, color: AppTheme.MAIN_TXT_COLOR },
  text: { fontSize: 12, color: onPage(AppTheme.ASSIST_FONT_COLOR) },
});
