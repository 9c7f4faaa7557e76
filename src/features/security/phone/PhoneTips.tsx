/*
 * Lists hints about text messages under the phone forms and offers a button to customer service.
 * The button can be used without the hints. Neither closes the form itself: the function they
 * receive is passed on to contactService, which decides.
 */
import { StyleSheet, Text, View } from 'react-native';
import { AppPressable } from '@/common/components/AppPressable';
import { t } from '@/core/i18n/i18n';
import { AppTheme } from '@/theme/AppTheme';
import { onPage } from '@/theme/ink';
import { operatorHas } from '@/theme/operatorTraits';
import { contactService } from '../contactService';

/** What to know about text messages, and the way to customer service. */
export function PhoneTips({ onClose }: { onClose: () => void }) {
  // The last hint is left out for operators with the trait 'noSmsService'. The texts serve as
  // React keys too, so no two may be equal.
  const lines = [
    t('view.local.securityCenter.warmPrompt'),
    t('view.local.securityCenter.forgetPwdRetrievePhoneThrough'),
    t('view.local.securityCenter.mayBeDelayedPleaseBePatient'),
    ...(operatorHas('noSmsService')
      ? []
      : [t('view.local.securityCenter.ReceiveMessageToObtainOrCustomerService')]),
  ];
  return (
    <View style={styles.tips}>
      {lines.map((line) => (
        <Text key={line} style={styles.text}>
          {line}
        </Text>
      ))}
      <ServiceButton onClose={onClose} />
    </View>
  );
}

/** Leads to customer service. */
export function ServiceButton({ onClose }: { onClose: () => void }) {
  // The form closes only when the service is a tab within the app; a service page opens with the
  // form left in place.
  return (
    <AppPressable style={styles.button} onPress={() => void contactService(onClose)}>
      <Text style={styles.buttonText}>{t('view.local.securityCenter.contactCustomerService')}</Text>
    </AppPressable>
  );
}

/**
 * Worked out once, when the module loads, so the theme must be settled by then. The fallback of 4
 * applies to a missing radius only; a radius of 0 stays 0.
 */
const styles = StyleSheet.create({
  tips: { marginTop: 24, gap: 6 },
  text: { fontSize: 12, lineHeight: 18, color: onPage(AppTheme.ASSIST_FONT_COLOR) },
  button: {
    height: 40,
    marginTop: 20,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderRadius: AppTheme.BUTTON_BORDER_RADIUS ?? 4,
    borderColor: AppTheme.OUTSTAND_FONT_COLOR,
  },
  buttonText: { fontSize: 16, color: onPage(AppTheme.OUTSTAND_FONT_COLOR) },
});
