/*
 * Opens the shared dialogs in the two ways the app has. Some are plain function calls that need
 * nothing in this component's tree; the panel and the full-screen dialog are rendered here while
 * the state names them.
 */
import { useState } from 'react';
import { StyleSheet, Text } from 'react-native';
import { AppModal } from '@/common/components/modal/AppModal';
import { alert } from '@/common/components/modal/alert';
import { FullModal } from '@/common/components/modal/FullModal';
import { fail } from '@/common/components/modal/fail';
import { SuccessModal } from '@/common/components/modal/SuccessModal';
import { success } from '@/common/components/modal/success';
import { warn } from '@/common/components/modal/warn';
import { AppTheme } from '@/theme/AppTheme';
import { Openers } from './Openers';

/**
 * Long enough to wrap over several lines, which shows how a dialog copes with more than a short
 * question.
 */
const LONG =
  '您的账号在非常用地点或设备上登录，需检验您的信息。如非本人操作，请及时修改密码，如有疑问请联系在线客服。';

/** The dialogs that every screen uses. */
export default function DialogsSection() {
  // Names the one dialog rendered below; the empty string means none, so two can't be open
  // together.
  const [shown, show] = useState('');
  const close = () => show('');
  return (
    <>
      <Openers
        views={{
          alert: () => alert({ content: '是否要退出呢?', rightText: '退出' }),
          alertLong: () => alert({ header: '账号风险提醒', content: LONG, hideLeftButton: true }),
          success: () => success('一键回收成功', '2026-01-31 18:05:09'),
          warn: () => warn('一键回收失败', '2026-01-31 18:05:09'),
          fail: () =>
            fail({ content: '银行卡信息不完整，请联系在线客服处理后再试。', rightText: '联系客服' }),
          saved: () => {
            // The call hands back its own remover, which takes the message down after 3000 ms.
            const remove = SuccessModal();
            setTimeout(remove, 3000);
          },
          panel: () => show('panel'),
          full: () => show('full'),
          // `full` and `fullBack` both begin with `full` and so open the same dialog; only the
          // second shows the back icon. A new name with that beginning would open it too.
          fullBack: () => show('fullBack'),
        }}
      />
      {shown === 'panel' ? (
        <AppModal header="活动规则" closeIcon closeOnMask onClose={close} innerStyle={styles.panel}>
          <Text style={styles.rules}>{LONG}</Text>
        </AppModal>
      ) : null}
      {shown.startsWith('full') ? (
        <FullModal
          title="投注记录详情"
          onClose={close}
          animeType="slide-right"
          showBackIcon={shown === 'fullBack'}
        >
          <Text style={styles.text}>{LONG}</Text>
        </FullModal>
      ) : null}
    </>
  );
}

/**
 * The panel has a white ground of its own, so its text is a fixed dark grey, while the full
 * dialog's text follows the theme.
 */
const styles = StyleSheet.create({
  panel: { height: 380, backgroundColor: '#fff' },
  rules: { padding: 16, fontSize: 14, lineHeight: 21, color: '#333' },
  text: { padding: 16, fontSize: 14, lineHeight: 21, color: AppTheme.MAIN_TXT_COLOR },
});
