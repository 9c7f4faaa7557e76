/*
 * Draws the field for writing a comment, with buttons to send, like and pick emoji, a line above
 * for the comment being answered and the emoji panel below. The text lives here, while the like,
 * the target and the open panel belong to the parent. Keyboard and panel take turns: focusing the
 * field closes the panel, and the emoji button moves the focus the other way. The enter key and
 * the send button both end in send().
 */
import { type ComponentRef, useRef, useState } from 'react';
import { Image, StyleSheet, Text, TextInput, View } from 'react-native';
import { AppPressable } from '@/common/components/AppPressable';
import { t } from '@/core/i18n/i18n';
import { tell } from '../infoPageServices/infoPages';
import type { CommentRecord } from '../request/records';
import { theme } from '../theme/infoTheme';
import { LevelBadge, levelOf } from './CommentRow';
import { EmojiPanel } from './EmojiPanel';

/**
 * Compared with the string's length in UTF-16 units, where 🙂 counts as two, so 64 of them fill it.
 * A text of exactly 128 still passes.
 */
const LONGEST = 128;
/** From here on members have a badge that says "VIP". */
const HIGH_LEVEL = 4;
/**
 * "Reply" and "Report", drawn as they stand rather than looked up through t().
 */
const ANSWER = '回复';
const REPORT = '举报';

interface Props {
  isLiked: boolean;
  onLike: () => void;
  /** Whom the comment answers. */
  target?: CommentRecord;
  /**
   * Gets the comment that is being answered, not the text in the field.
   */
  onReport: (comment: CommentRecord) => void;
  /** Tells whether the comment was taken. */
  onPublish: (text: string) => Promise<boolean>;
  hasEmoji: boolean;
  setEmoji: (isOpen: boolean) => void;
}

/** Where members write about a tip, and like it. */
export function CommentBar({ isLiked, onLike, target, onReport, onPublish, hasEmoji, setEmoji }: Props) {
  const input = useRef<ComponentRef<typeof TextInput>>(null);
  // Emoji go to the end of the text, wherever the caret is. They are added to the latest state, so
  // quick presses don't overwrite each other.
  const [text, setText] = useState('');

  // The field is emptied only when onPublish resolves to true. A text that is too long or was
  // refused stays, so that the member can change it and send it again.
  const send = async () => {
    if (!text) return;
    if (text.length > LONGEST) tell(t('view.info.program.contentRule'));
    else if (await onPublish(text)) setText('');
  };
  const toggleEmoji = () => {
    setEmoji(!hasEmoji);
    // hasEmoji still has the value from before the press. True means that the panel is closing, so
    // the field takes the focus again; false means that it is opening, and the blur puts the
    // keyboard away to make room.
    if (hasEmoji) input.current?.focus();
    else input.current?.blur();
  };
  return (
    <View>
      {target ? <ReplyBar target={target} onReport={() => onReport(target)} /> : null}
      <View style={styles.bar}>
        <View style={styles.box}>
          <TextInput
            ref={input}
            style={styles.input}
            value={text}
            onChangeText={setText}
            onFocus={() => setEmoji(false)}
            onSubmitEditing={() => void send()}
            placeholder={t('view.info.program.pleaseSpeak')}
            placeholderTextColor={theme.themes_8}
            autoCapitalize="none"
            enterKeyHint="send"
            aria-label={t('view.info.program.pleaseSpeak')}
          />
          <Control
            picture={text ? theme.COMMON_BTN_SUBMIT02 : theme.COMMON_BTN_SUBMIT01}
            label={t('view.info.program.publish')}
            onPress={() => void send()}
          />
        </View>
        <Control
          picture={isLiked ? theme.COMMON_BTN_GOOD_ACTIVE : theme.COMMON_BTN_GOOD}
          label="👍"
          isOn={isLiked}
          onPress={onLike}
        />
        <Control picture={theme.COMMON_BTN_EMOTICON} label="🙂" isOn={hasEmoji} onPress={toggleEmoji} />
      </View>
      {hasEmoji ? <EmojiPanel onChoose={(symbol) => setText((now) => now + symbol)} /> : null}
    </View>
  );
}

interface ControlProps {
  /**
   * An image bundled with the app, which React Native refers to by number.
   */
  picture: number;
  /**
   * Only read out by screen readers, as the button shows just its picture.
   */
  label: string;
  /**
   * Left out for a plain button. False is different: it announces a toggle that is off.
   */
  isOn?: boolean;
  onPress: () => void;
}

const Control = ({ picture, label, isOn, onPress }: ControlProps) => (
  <AppPressable style={styles.control} onPress={onPress} aria-label={label} aria-pressed={isOn}>
    <Image source={picture} style={styles.icon} />
  </AppPressable>
);

/**
 * Names the member who is being answered and offers to report that comment. The badge is missing
 * when vipLevel is empty or 0, and an empty nickname gives way to userName.
 */
function ReplyBar({ target, onReport }: { target: CommentRecord; onReport: () => void }) {
  const { vipLevel, nickname, userName } = target;
  // From level 4 on, the picture of the badge and the colour of the name change, and the badge
  // shows vipLevel as it came instead of the number from levelOf().
  const isHigh = levelOf(target) >= HIGH_LEVEL;
  return (
    <View style={styles.reply}>
      <Text style={styles.muted}>{ANSWER}</Text>
      {vipLevel ? (
        <LevelBadge
          picture={isHigh ? theme.COMMON_IMG_LEVEL02 : theme.COMMON_IMG_LEVEL01}
          text={isHigh ? vipLevel : levelOf(target)}
        />
      ) : null}
      <Text style={[styles.name, isHigh && styles.high]} numberOfLines={1}>
        {`${nickname || userName} ： `}
      </Text>
      <AppPressable onPress={onReport} hitSlop={10} style={styles.report}>
        <Text style={styles.muted}>{REPORT}</Text>
      </AppPressable>
    </View>
  );
}

/**
 * In browsers a text field doesn't shrink below its natural width by itself; minWidth: 0 allows
 * it, so the send button stays inside the box.
 */
const styles = StyleSheet.create({
  bar: {
    minHeight: 56,
    paddingHorizontal: 8,
    flexDirection: 'row',
    alignItems: 'center',
    backgroundColor: theme.themes_17,
    boxShadow: '0px -2px 10px rgba(0, 0, 0, 0.25)',
  },
  box: {
    flex: 1,
    height: 40,
    paddingLeft: 14,
    flexDirection: 'row',
    alignItems: 'center',
    borderRadius: 20,
    backgroundColor: theme.themes_16,
  },
  input: { flex: 1, minWidth: 0, height: 40, paddingVertical: 0, fontSize: 14, color: theme.themes_15 },
  control: { width: 44, height: 44, alignItems: 'center', justifyContent: 'center' },
  icon: { width: 24, height: 24 },
  reply: {
    height: 36,
    paddingHorizontal: 14,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    backgroundColor: theme.com_9,
  },
  muted: { fontSize: 13, color: theme.themes_s03 },
  name: { flex: 1, fontSize: 13, color: theme.themes_s03 },
  high: { color: theme.themes_1 },
  report: { minHeight: 24, justifyContent: 'center' },
});
