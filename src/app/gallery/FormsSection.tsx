/*
 * Builds one form from a list of field descriptions and draws it twice, once with each placing of
 * the titles. Both drawings and the button work on the same form object, so they share its values.
 * Where there is a browser location, loading the module also makes that origin the current line,
 * before any field is drawn.
 */
import { View } from 'react-native';
import { formStyles } from '@/common/components/form/FormPage';
import { FormRows } from '@/common/components/form/FormRows';
import { SubmitButton } from '@/common/components/form/SubmitButton';
import { useForm } from '@/common/components/form/useForm';
import { ShadowBoxView } from '@/common/components/ShadowBoxView';
import { t } from '@/core/i18n/i18n';
import { setCurrent } from '@/core/line/currentLine';

// The flags come from the site that serves the gallery.
if (globalThis.location) setCurrent({ currentPreUrl: globalThis.location.origin }, true);

/**
 * Two entries, so that there is something to choose between; the old phone's bound code `+84` is
 * the second of them.
 */
const areaCodes = [
  { phoneAreaCode: '+86', name: '中国', code: 'CN' },
  { phoneAreaCode: '+84', name: 'Việt Nam', code: 'VN' },
];
/**
 * Text and value are the same here, so what is chosen can be read straight from the form.
 */
const banks = ['工商银行', 'Banco do Brasil', 'State Bank of India'].map((text) => ({ text, value: text }));
const protocols = ['TRC20', 'ERC20'].map((value) => ({ value, label: value }));

/** Stands in for the site's picture, which a gallery has no session for. */
const Picture = ({ style }: { style: object }) => <View style={[style, { backgroundColor: '#cfe3ff' }]} />;

/** One form with every kind of field, its titles before the inputs and above them. */
export default function FormsSection() {
  // Names tie the fields together: the `sms` field's `phone` entry names the field `phone`, not
  // `oldPhone`, so names must stay unique. The second argument fills `newPwd` from the start,
  // which gives the rated field something to rate.
  const form = useForm(
    [
      { name: 'realName', title: t('view.local.securityCenter.realName'), fixed: '张小明', isRequired: true },
      {
        name: 'newPwd',
        kind: 'hidden',
        title: t('view.local.securityCenter.NewPassword'),
        isRated: true,
        hasEye: true,
        isRequired: true,
      },
      {
        name: 'oldPhone',
        kind: 'phone',
        title: t('view.local.securityCenter.forPhoneNumber'),
        areaCodes,
        boundAreaCode: '+84',
      },
      {
        name: 'phone',
        kind: 'phone',
        title: t('view.local.securityCenter.newPhoneNumber'),
        areaCodes,
        isRequired: true,
      },
      {
        name: 'smsCode',
        kind: 'sms',
        title: t('view.local.securityCenter.verificationCode'),
        phone: 'phone',
        buttonText: t('view.container.securityCenter.getVerificationCode'),
        // Answers that the code was sent without asking any server.
        send: async () => true,
      },
      { name: 'bank', kind: 'bank', title: t('view.local.securityCenter.bank'), options: banks },
      {
        name: 'protocol',
        kind: 'choice',
        title: t('view.local.securityCenter.protocol')('usdt'),
        options: protocols,
      },
      { name: 'birthday', kind: 'date', title: t('view.local.registerPage.birthday') },
      {
        name: 'code',
        kind: 'captcha',
        title: t('view.local.securityCenter.verificationCode'),
        path: '/mobile-api/captcha/code.html?',
        Picture,
      },
    ],
    { newPwd: 'Secret12' },
  );
  // The button checks and sends nothing; it clears the form, and with it both cards.
  return (
    <>
      <ShadowBoxView style={formStyles.card}>
        <FormRows form={form} />
      </ShadowBoxView>
      <SubmitButton text={t('view.local.securityCenter.determine')} onPress={() => form.clear()} />
      <ShadowBoxView style={formStyles.card}>
        <FormRows form={form} titlesAbove />
      </ShadowBoxView>
    </>
  );
}
