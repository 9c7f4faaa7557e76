/*
 * Loads one tip by the id in the route and shows it with its comments, a bar for writing and a
 * panel for reporting. The tip and the comments are loaded apart, both by that id, and a tip that
 * arrives is passed on to the other lists that show it. Likes and accepted comments change the
 * shown tip first and then load it again. The answered comment ties the parts together: picking a
 * row sets it, the bar receives it, publishing sends its author's name, and a touch or an accepted
 * comment clears it.
 */
import { useCallback, useEffect, useRef, useState } from 'react';
import { KeyboardAvoidingView, StyleSheet, View } from 'react-native';
import { AppPressable } from '@/common/components/AppPressable';
import { useAnswer } from '@/common/components/answer/useAnswer';
import { LowerInset } from '@/common/components/LowerInset';
import { LongPage } from '@/common/components/longPage/LongPage';
import { createStep } from '@/core/createStep';
import { t } from '@/core/i18n/i18n';
import { useLanguage } from '@/core/i18n/useLanguage';
import { paramsOf } from '@/core/navigation/convertHistory';
import { useHistory } from '@/core/navigation/useHistory';
import { RefreshControl } from '@/platform/refreshControl';
import { tell } from '../infoPageServices/infoPages';
import { HeaderView } from '../infoWidgetKit/HeaderView';
import { InnerLoading } from '../infoWidgetKit/InnerLoading';
import { InfoCard } from '../infoWidgetKit/infoCard/InfoCard';
import { LoadFailed } from '../infoWidgetKit/LoadFailed';
import { NoData } from '../infoWidgetKit/NoData';
import { Toast } from '../infoWidgetKit/Toast';
import { ProgramContainer } from '../request/infoContainers';
import type { CommentRecord, SchemeRecord } from '../request/records';
import { sharedSchemes } from '../sharedRows';
import { asMember } from '../signIn';
import { theme } from '../theme/infoTheme';
import { CommentBar } from './CommentBar';
import { CommentBlock } from './CommentBlock';
import { ProgramDescription } from './ProgramDescription';
import { ProgramSummary } from './ProgramSummary';
import { ReportPanel } from './ReportPanel';
import { useComments } from './useComments';

const { getProgramDetails, setProgramLiked } = ProgramContainer.store;
const like = createStep(undefined, Toast);

/** An expert's tip: what it says, what it covers, and what members say about it. */
export default function ProgramPage() {
  useLanguage();
  const { id = '' } = paramsOf(useHistory(), 'program');
  // Keeps its identity until the id changes, so that a new render hands useAnswer the same
  // question.
  const ask = useCallback(() => getProgramDetails({ pageNumber: 1, pageSize: 5, sportTypeId: 0, id }), [id]);
  const { phase, data, reload, show } = useAnswer(ask, tell);
  // The answer is a list even for a single tip; an empty one leaves scheme undefined, and the page
  // then shows NoData in its place.
  const scheme = data?.list?.[0];
  // The lists that it was opened from.
  useEffect(() => {
    if (scheme) sharedSchemes.change(scheme);
  }, [scheme]);
  const comments = useComments(id);
  /** Whom the next comment answers. */
  const [target, setTarget] = useState<CommentRecord>();
  // While this is undefined the panel is not mounted, so closing it also drops the reason typed
  // there.
  const [reported, setReported] = useState<CommentRecord>();
  const [hasEmoji, setEmoji] = useState(false);

  // Loads the tip and its comments side by side; the pull indicator follows the comments alone.
  const refresh = () => {
    void reload();
    void comments.list.refresh();
  };
  /** What the member has just done counts at once; how it stands with everybody's, the site tells after that. */
  const count = (done: Partial<SchemeRecord>) => {
    // The local values go in before the reload, so that the site's answer has the last word.
    // Without a tip there is nothing to patch, and the reload alone remains.
    if (scheme) show({ ...data, list: [{ ...scheme, ...done }] });
    void reload();
  };
  const likeScheme = () =>
    asMember(async () => {
      if (!(await like(() => setProgramLiked({ id })))) return;
      // A count of 7 becomes 8, but stays 7 if the tip was liked already. Number keeps a count
      // that comes as text from being joined to "71".
      count({ isLike: true, likeCount: Number(scheme?.likeCount ?? 0) + (scheme?.isLike ? 0 : 1) });
    });
  const publish = async (content: string) => {
    // With nobody answered this passes undefined, which the default in useComments turns into
    // null.
    const isAccepted = await comments.publish(content, target?.userName);
    // A refused comment keeps its target, so a second try still answers the same person.
    if (isAccepted) {
      setTarget(undefined);
      count({ commentCount: Number(scheme?.commentCount ?? 0) + 1 });
    }
    return isAccepted;
  };
  /** Whether the latest touch of the page began while somebody was answered: it ends that, and picks nobody else. */
  const endsAnswer = useRef(false);
  const beginTouch = () => {
    // Noted at the start of the touch, before a press can change the target. It is a ref because
    // the later handlers of the same touch must read it at once, without waiting for a render.
    endsAnswer.current = Boolean(target);
  };
  const endTouch = () => {
    if (endsAnswer.current) setTarget(undefined);
  };
  const pick = (comment: CommentRecord) => {
    // The end of the touch and the press may come in either order. If the touch ends first, the
    // target is already gone and only this flag tells that the press was meant to end an answer.
    // Pressing comment B while A is answered therefore ends with nobody answered, not with B.
    const isEnding = endsAnswer.current;
    // Cleared so that a touch end that follows does not wipe out the choice, and so that a later
    // key press, which begins no touch, does not find an old flag.
    endsAnswer.current = false;
    // A keyboard touches nothing: its second press ends the answer here.
    setTarget((now) => (now || isEnding ? undefined : comment));
  };
  // The layer that closes the emoji panel comes after the page and before the bar, so it covers
  // the page and leaves the bar in reach. The bar is missing only when isComment is exactly 0; an
  // absent value keeps it.
  return (
    <View style={styles.page}>
      <HeaderView name={t('view.info.program.programDetails')} />
      <KeyboardAvoidingView style={styles.page} behavior="padding">
        {phase === 'loading' ? <InnerLoading /> : null}
        {phase === 'failed' ? <LoadFailed onRetry={() => void reload()} /> : null}
        {phase === 'shown' ? (
          <LongPage
            style={styles.page}
            contentContainerStyle={styles.content}
            showsVerticalScrollIndicator={false}
            keyboardShouldPersistTaps="handled"
            onTouchStart={beginTouch}
            onTouchEnd={endTouch}
            // Android takes a touch away from the page once it scrolls.
            onScrollEndDrag={endTouch}
            // In browsers also those of a mouse.
            onPointerDown={beginTouch}
            onPointerUp={endTouch}
            refreshControl={<RefreshControl refreshing={comments.list.isRefreshing} onRefresh={refresh} />}
          >
            {scheme ? (
              <>
                <ProgramSummary scheme={scheme} />
                <InfoCard data={scheme} type="head" />
                {/* In browsers the page would hear nothing of touches on it. */}
                <View style={target && styles.untouched} collapsable={false}>
                  <ProgramDescription html={scheme.schemeInfoDesc ?? ''} />
                </View>
              </>
            ) : (
              <NoData height={240} />
            )}
            <CommentBlock {...comments} onPick={pick} />
          </LongPage>
        ) : null}
        {hasEmoji ? (
          <AppPressable
            style={StyleSheet.absoluteFill}
            onPress={() => setEmoji(false)}
            aria-label={t('view.local.lineDetection.close')}
          />
        ) : null}
        {phase === 'shown' && scheme?.isComment !== 0 ? (
          <CommentBar
            isLiked={Boolean(scheme?.isLike)}
            onLike={likeScheme}
            target={target}
            onReport={setReported}
            onPublish={publish}
            hasEmoji={hasEmoji}
            setEmoji={setEmoji}
          />
        ) : null}
      </KeyboardAvoidingView>
      <LowerInset />
      {reported ? <ReportPanel comment={reported} onClose={() => setReported(undefined)} /> : null}
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: theme.themes_16 },
  content: { padding: 12 },
  untouched: { pointerEvents: 'none' },
});
