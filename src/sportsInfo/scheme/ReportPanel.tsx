/*
 * Lets a member report a comment by choosing one of a fixed set of reasons, adding a text and
 * confirming. Choice and text live in the panel until they are sent together with the comment's
 * id. The panel closes and tells of success only once the answer is accepted; a refusal leaves it
 * open with everything entered. Cancelling, the cross, the mask and the back action close it
 * without sending.
 */
import { useState } from 'react';
import { Image, StyleSheet, Text, TextInput, View } from 'react-native';
import { AppPressable } from '@/common/components/AppPressable';
import { LowerInset } from '@/common/components/LowerInset';
import { AppModal } from '@/common/components/modal/AppModal';
import { createStep } from '@/core/createStep';
import { t } from '@/core/i18n/i18n';
import { Toast } from '../infoWidgetKit/Toast';
import { ProgramContainer } from '../request/infoContainers';
import type { CommentRecord } from '../request/records';
import { theme } from '../theme/infoTheme';

/**
 * The first of each pair is sent to the site, the second is what the member reads. The type of the
 * chosen reason is derived from this list, so a new pair extends the buttons and the type at once.
 */
const REASONS = [
  ['violence', '暴力'],
  ['porn', '色情'],
  ['politics', '政治'],
  ['ad', '广告'],
  ['other', '其他'],
] as const;
/**
 * Limits the input and stands in the counter below it, so the two cannot disagree.
 */
const LONGEST = 100;

const TITLE = '举报';
const KIND = '举报類型';
const HINT = '请输入举报原因，更能快速地为您解决问题';
const CANCEL = '取消';
const CONFIRM = '确认';
const DONE = '举报成功';
const FAILED = '举报失败';

interface Props {
  comment: CommentRecord;
  /**
   * The panel does not hide itself: its owner has to stop rendering it when this is called.
   */
  onClose: () => void;
}

/** Tells the site of a comment that breaks its rules. */
export function ReportPanel({ comment: { id, userName }, onClose }: Props) {
  // Starts on the first reason, so a report has a type even if the member chooses none. The text
  // may stay empty.
  const [reportType, setType] = useState<(typeof REASONS)[number][0]>('violence');
  const [reportReason, setReason] = useState('');
  // The initializer runs once for each mounted panel, so every press of the confirm button goes
  // through the same step instead of one made anew by each render.
  const [step] = useState(() => createStep(undefined, Toast));
  const report = async () => {
    // Takes the type and text as they stood in the render whose button was pressed. The list of
    // screenshots goes out empty, as the panel offers no way to add one.
    const call = () =>
      ProgramContainer.store.setRePort({
        schemeCommentId: id,
        reportType,
        reportReason,
        reportScreenshot: [],
      });
    // Both signs must agree: success with code "500" is refused. String lets a numeric 0 pass like
    // "0", while a missing code becomes "undefined" and fails.
    const accepts = ({ success, code }: { success?: boolean; code?: string }) =>
      Boolean(success) && String(code) === '0';
    if (!(await step(call, { accepts, refusal: FAILED }))) return;
    // Closing comes first, and the message is handed to Toast.close as its callback instead of
    // being shown beside that call.
    onClose();
    Toast.close(() => Toast.info(DONE));
  };
  return (
    <AppModal
      label={`${TITLE} ${userName ?? ''}`}
      containerStyle={styles.mask}
      innerStyle={styles.box}
      onClose={onClose}
      onBack={onClose}
      closeOnMask
    >
      <View style={styles.panel}>
        <View style={styles.head}>
          <Text style={styles.title} numberOfLines={1}>
            {TITLE}
            <Text style={styles.name}>{userName}</Text>
          </Text>
          <AppPressable
            style={styles.close}
            onPress={onClose}
            aria-label={t('view.local.lineDetection.close')}
          >
            <Image source={require('@/images/sportsInfo/common_btn_close01.webp')} style={styles.cross} />
          </AppPressable>
        </View>
        <Text style={styles.caption}>{KIND}</Text>
        <View style={styles.reasons}>
          {REASONS.map(([type, label]) => {
            // Decides the fill, the bold label and what a screen reader hears, so the three stay
            // in step. The button is 30 high, and the slop of 7 above and below brings the touch
            // area to 44.
            const isChosen = type === reportType;
            return (
              <AppPressable
                key={type}
                style={[styles.reason, isChosen && styles.chosen]}
                onPress={() => setType(type)}
                hitSlop={{ top: 7, bottom: 7 }}
                aria-pressed={isChosen}
              >
                <Text style={[styles.reasonText, isChosen && styles.chosenText]}>{label}</Text>
              </AppPressable>
            );
          })}
        </View>
        <TextInput
          style={styles.text}
          value={reportReason}
          onChangeText={setReason}
          maxLength={LONGEST}
          multiline
          placeholder={HINT}
          placeholderTextColor={theme.themes_8}
          aria-label={HINT}
        />
        <Text style={styles.count}>{`${reportReason.length}/${LONGEST}`}</Text>
        <View style={styles.buttons}>
          <AppPressable style={styles.button} onPress={onClose}>
            <Text style={styles.buttonText}>{CANCEL}</Text>
          </AppPressable>
          <AppPressable style={[styles.button, styles.chosen]} onPress={() => void report()}>
            <Text style={[styles.buttonText, styles.chosenText]}>{CONFIRM}</Text>
          </AppPressable>
        </View>
        <LowerInset />
      </View>
    </AppModal>
  );
}

/**
 * The mask places the box at the lower edge of the screen, which is why its lower corners are
 * square. The counter's margin of -8 cuts the panel's gap of 14 to 6, so that it reads as part of
 * the input.
 */
const styles = StyleSheet.create({
  mask: { justifyContent: 'flex-end' },
  box: {
    width: '100%',
    borderBottomLeftRadius: 0,
    borderBottomRightRadius: 0,
    backgroundColor: theme.themes_17,
  },
  panel: { padding: 20, gap: 14 },
  head: { flexDirection: 'row', alignItems: 'center' },
  title: { flex: 1, fontSize: 16, fontWeight: 'bold', color: theme.themes_15 },
  name: { color: theme.themes_1 },
  close: { width: 44, height: 44, marginRight: -12, alignItems: 'center', justifyContent: 'center' },
  cross: { width: 20, height: 20 },
  caption: { fontSize: 13, color: theme.themes_s03 },
  reasons: { flexDirection: 'row', gap: 8 },
  reason: {
    flex: 1,
    height: 30,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 15,
    backgroundColor: theme.themes_18,
  },
  chosen: { backgroundColor: theme.themes_10 },
  reasonText: { fontSize: 13, color: theme.themes_15 },
  chosenText: { fontWeight: 'bold', color: theme.themes_6 },
  text: {
    height: 180,
    padding: 12,
    fontSize: 14,
    lineHeight: 20,
    textAlignVertical: 'top',
    borderRadius: 10,
    color: theme.themes_15,
    backgroundColor: theme.themes_16,
  },
  count: { marginTop: -8, fontSize: 12, textAlign: 'right', color: theme.themes_8 },
  buttons: { flexDirection: 'row', gap: 12 },
  button: {
    flex: 1,
    height: 44,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 22,
    backgroundColor: theme.themes_18,
  },
  buttonText: { fontSize: 15, color: theme.themes_15 },
});
