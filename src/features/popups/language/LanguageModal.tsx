/*
 * Asks whether to keep the present language or switch to the one on offer. Keeping it and going
 * back both run `onRemain`; switching goes through `change`, which ends the question in the same
 * way before it starts on the language. The container hands over the caller's props within
 * `store`.
 */
import { StyleSheet, Text, View } from 'react-native';
import { AppModal } from '@/common/components/modal/AppModal';
import { DialogButton } from '@/common/components/modal/DialogButton';
import { changeLanguage } from '@/common/tools/changeLanguage';
import type { ScreenProps } from '@/containers/createContainer';
import { MineContainer } from '@/containers/MineContainer';
import { t } from '@/core/i18n/i18n';
import { UIMacro } from '@/core/screenMetrics';

interface Host {
  /** The language on offer, as the server writes it. */
  other: string;
  /** The member has answered. */
  onRemain: () => void;
  onClose: () => void;
}

/**
 * Derived from the component's own props, so `change` takes exactly the store that the component
 * receives, with `other` and `onRemain` in it.
 */
type Store = ScreenProps<typeof MineContainer, Host>['store'];

/**
 * The question is ended first: with LanguagePopup as the caller, `onRemain` records the answer and
 * gives up the turn, so the dialog doesn't stay for as long as the change takes. The result of
 * `changeLanguage` isn't awaited.
 */
const change = (store: Store) => {
  store.onRemain();
  void changeLanguage(store.other, store);
};

/** Each text stands there twice: in the language of now and in the one on offer. */
function LanguageQuestion({ store }: ScreenProps<typeof MineContainer, Host>) {
  return (
    <AppModal
      label={t('view.local.home.switchLang')}
      onBack={store.onRemain}
      containerStyle={styles.mask}
      innerStyle={styles.box}
    >
      <View style={styles.panel}>
        <View>
          <Text style={styles.question}>{t('view.local.home.switchLang')}</Text>
          <Text style={styles.translation}>{t('view.local.home.questionText')}</Text>
        </View>
        <View style={styles.answers}>
          <DialogButton
            text={`${t('view.local.home.remain')} (${t('view.local.home.remainText')})`}
            onPress={store.onRemain}
            isRefusal
          />
          <DialogButton
            text={`${t('view.local.home.switch')} (${t('view.local.home.switchText')})`}
            onPress={() => change(store)}
          />
        </View>
      </View>
    </AppModal>
  );
}

/**
 * The default export is what LanguagePopup loads on demand; `Host` names the props that it has to
 * pass.
 */
export default MineContainer<Host>(LanguageQuestion);

const { WIDTH_PERCENT, HEIGHT_PERCENT } = UIMacro;

/**
 * The box is transparent because `panel` draws the white surface itself: its rounded corners then
 * show the dark mask behind them.
 */
const styles = StyleSheet.create({
  mask: { backgroundColor: 'rgba(0,0,0,0.85)' },
  box: { backgroundColor: 'transparent' },
  panel: {
    gap: 28 * HEIGHT_PERCENT,
    paddingHorizontal: 10 * WIDTH_PERCENT,
    paddingTop: 30 * HEIGHT_PERCENT,
    paddingBottom: 16,
    borderRadius: 10 * WIDTH_PERCENT,
    backgroundColor: '#fff',
  },
  question: { fontSize: 17, lineHeight: 24, textAlign: 'center', color: '#333' },
  translation: { marginTop: 8, fontSize: 14, lineHeight: 21, textAlign: 'center', color: '#707070' },
  answers: { flexDirection: 'row', justifyContent: 'space-between' },
});
