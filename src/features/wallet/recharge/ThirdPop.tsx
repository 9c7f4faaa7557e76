/*
 * Opens the payment page as soon as it is mounted and stays up as a notice until the member comes
 * back. From there they can say that they have paid, report what went wrong, or turn to customer
 * service. Reporting and the way to the service tab end in onClose; the main button calls only
 * onPaid, so closing after it is up to the caller.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { Image, StyleSheet, Text, View } from 'react-native';
import type { DepositMethodList, PaymentLink } from '@/api/deposit';
import { AppPressable } from '@/common/components/AppPressable';
import { SubmitButton } from '@/common/components/form/SubmitButton';
import { AppModal } from '@/common/components/modal/AppModal';
import { openCustomerService, showServiceTab } from '@/common/tools/openCustomerService';
import { openOutside } from '@/common/tools/openOutside';
import { createStep } from '@/core/createStep';
import type { ApiEnvelope } from '@/core/http/types';
import { t } from '@/core/i18n/i18n';
import { AppTheme } from '@/theme/AppTheme';
import { readable } from '@/theme/engine/contrast';
import { operatorHas } from '@/theme/operatorTraits';
import { tagLook } from '../deposit/choiceLook';

export interface ThirdPopProps {
  /**
   * Its payLink and transactionNo may be missing; each is then passed on as an empty string.
   */
  payment: PaymentLink;
  /** What the member may say went wrong. */
  questions: DepositMethodList['questionArray'];
  /**
   * Its answer goes through step, which decides whether the report counts as taken.
   */
  report: (transactionNo: string, reason: string) => Promise<ApiEnvelope | undefined>;
  /** The member says that they have paid. */
  onPaid: () => void;
  onClose: () => void;
}

const text = (name: 'notice' | 'decs' | 'onService' | 'btnTxt') =>
  t(`view.local.deposit.deposit.thirdPop.${name}`);

/** Leads to the payment page and waits for the member to come back from it. */
export function ThirdPop({ payment, questions = [], report, onPaid, onClose }: ThirdPopProps) {
  // Serves only to mark the touched reason; undefined until the first touch.
  const [reason, setReason] = useState<string>();
  // createStep is passed without being called, so that React runs it for the first render only and
  // later renders share the same step.
  const [step] = useState(createStep);

  // From here, so that the button that some browsers want for it stands above this notice.
  const openPage = useEffectEvent(() => {
    // As an effect event it reads the current props without being a dependency, so a new payment
    // object from the parent does not open the page again.
    void openOutside(payment.payLink ?? '', {
      content: text('notice'),
      rightText: t('view.local.deposit.depositCenterDetailContainer.pay'),
      failure: t('view.local.deposit.audit.openFailure'),
    });
  });
  // The empty list ties the opening to the mount; a later render, such as after choosing a reason,
  // leaves the page alone.
  useEffect(() => openPage(), []);

  // The reason is marked before the report is sent, so the touch shows at once. A report that is
  // taken closes the notice, and so does a refusal through onRefused; any other outcome leaves it
  // open for another try.
  const choose = async (chosen: string) => {
    setReason(chosen);
    const isTaken = await step(() => report(payment.transactionNo ?? '', chosen), { onRefused: onClose });
    if (isTaken) onClose();
  };
  // Closes first, so that the notice does not stay up over the service tab.
  const showInside = () => {
    onClose();
    showServiceTab();
  };
  return (
    <AppModal label={text('notice')} innerStyle={styles.box} onClose={onClose}>
      <View style={styles.content}>
        <Image source={require('@/images/wallet/waiting.webp')} style={styles.picture} />
        <Text style={styles.notice}>{text('notice')}</Text>
        <Text style={styles.text}>
          {text('decs')}{' '}
          <Text style={styles.link} role="link" onPress={() => void openCustomerService(showInside)}>
            {text('onService')}
          </Text>
        </Text>
        <View style={styles.reasons}>
          {questions.map((question) => {
            // Matched by its text, which is also what gets reported; the key only tells the
            // buttons apart.
            const look = question.reason === reason ? tagLook.chosen : tagLook.plain;
            return (
              <AppPressable
                key={question.key}
                style={[styles.reason, look.box]}
                onPress={() => choose(question.reason)}
              >
                <Text style={[styles.reasonText, { color: look.ink }]}>{question.reason}</Text>
              </AppPressable>
            );
          })}
        </View>
        <SubmitButton text={text('btnTxt')} onPress={onPaid} style={styles.button} />
      </View>
    </AppModal>
  );
}

/**
 * Worked out once, when the module loads. The box is painted with it and the text colours below
 * are adjusted to it, so a new fill has to be set here and not in the box alone.
 */
const FILL = operatorHas('ownPaymentCard') ? AppTheme.MODAL_CONTENT_BG_COLOR : AppTheme.SECTION_COLOR;

/**
 * Two reasons of 48% share a row, and space-between turns the remaining 4% into the gap between
 * them.
 */
const styles = StyleSheet.create({
  box: { backgroundColor: FILL },
  content: { alignItems: 'center', gap: 14, padding: 20 },
  picture: { width: 70, height: 70 },
  notice: {
    fontSize: 16,
    fontWeight: 'bold',
    textAlign: 'center',
    color: readable(AppTheme.MAIN_TXT_COLOR, FILL),
  },
  text: {
    fontSize: 13,
    lineHeight: 20,
    textAlign: 'center',
    color: readable(AppTheme.ASSIST_FONT_COLOR, FILL),
  },
  link: {
    textDecorationLine: 'underline',
    color: readable(AppTheme.CONTACT_SERVICE_FONT_COLOR, FILL),
  },
  reasons: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-between', rowGap: 10 },
  reason: {
    width: '48%',
    minHeight: 48,
    alignItems: 'center',
    justifyContent: 'center',
    padding: 6,
    borderWidth: 1,
    borderRadius: 6,
  },
  reasonText: { fontSize: 13, textAlign: 'center' },
  button: { alignSelf: 'stretch' },
});
