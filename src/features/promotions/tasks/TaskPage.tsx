/*
 * Loads the tasks, has useTaskSections turn them into sections and draws a card for each, with its
 * steps while it is open. A claim changes nothing here by itself: the state of a step comes from
 * the site's answer, so claimReward loads the tasks again. Which cards are open is state of the
 * page and not of the answer, so it outlasts such a reload.
 */
import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import type { TaskStep } from '@/api/task';
import type { Id } from '@/api/types';
import { AnswerPhase } from '@/common/components/answer/AnswerPhase';
import { useAnswer } from '@/common/components/answer/useAnswer';
import { gradientFill } from '@/common/components/gradientFill';
import { NavHeader } from '@/common/components/header/NavHeader';
import { LongPage } from '@/common/components/longPage/LongPage';
import { ListEmpty } from '@/common/components/records/ListNotice';
import { ShadowBoxView } from '@/common/components/ShadowBoxView';
import { claim } from '@/common/tools/claim';
import type { ScreenProps } from '@/containers/createContainer';
import { t } from '@/core/i18n/i18n';
import { paramsOf } from '@/core/navigation/convertHistory';
import { AppTheme } from '@/theme/AppTheme';
import { HEADER_INK } from '@/theme/ink';
import type { Colour, Gradient } from '@/theme/themeValues';
import { TaskContainer } from '../promotionContainers';
import { tellBriefly } from '../tellBriefly';
import { TaskProgressItem } from './TaskProgressItem';
import { TaskRulesModal } from './TaskRulesModal';
import { TaskSectionHeader } from './TaskSectionHeader';
import { type TaskSection, useTaskSections } from './useTaskSections';

/** What the site asks its members to do, and what they get for it. */
function TaskView({ store, redux }: ScreenProps<typeof TaskContainer>) {
  const { history, fetchData, taskApply } = store;
  // One angle serves the screen and the header alike; 249 is taken when the route brings none.
  const { angle = 249 } = paramsOf(history, 'Task');
  const tasks = useAnswer(fetchData);
  const sections = useTaskSections(tasks.data);
  // Ids and not sections, because useTaskSections builds new section objects on every render.
  const [open, setOpen] = useState<readonly Id[]>([]);
  // The section as it was when its rules were asked for; undefined means that no box is open.
  const [rules, setRules] = useState<TaskSection>();
  // The answer's dict can be null. With the empty object a lookup gives undefined, and the text
  // stays blank.
  const dict = tasks.data?.dict ?? {};

  // With 1 and 4 open, toggling 4 leaves 1, and toggling 6 gives 1, 4, 6. The updater form lets
  // two presses before a render both count.
  const toggle = (id: Id) =>
    setOpen((ids) => (ids.includes(id) ? ids.filter((other) => other !== id) : [...ids, id]));

  async function claimReward({ config }: TaskSection, step: TaskStep) {
    // The dots belong to the names: these are two flat keys, not nested objects. A step is named
    // together with its task.
    const call = () => taskApply({ 'result.taskConfigId': config.id, 'result.id': step.id });
    const answer = await claim('task', call, { onFailed: () => void tasks.reload() });
    // Without an answer there is nothing to celebrate; the reload after a failure comes from
    // onFailed above.
    if (!answer) return;
    // An empty message counts as missing here, so the general text steps in for it too.
    tellBriefly(answer.message || t('view.local.rebate.getSuccess'));
    void tasks.reload();
  }

  // Called only once there is data, so an empty list means that the site has answered and no task
  // was left after filtering. Loading and failing are drawn by AnswerPhase.
  const drawTasks = () =>
    sections.length ? (
      <LongPage contentContainerStyle={styles.list}>
        {sections.map((section) => {
          const { config, details } = section;
          // The same id is the card's key and its mark for being open, so it has to be unique
          // among the tasks.
          const isOpen = open.includes(config.id);
          return (
            <ShadowBoxView key={config.id} style={styles.card}>
              <TaskSectionHeader
                section={section}
                description={dict[config.configDescription ?? '']}
                timezone={redux.user.timezone ?? ''}
                isOpen={isOpen}
                onToggle={() => toggle(config.id)}
                onRules={() => setRules(section)}
              />
              {isOpen
                ? details.map((step) => (
                    <TaskProgressItem
                      key={step.id}
                      step={step}
                      config={config}
                      dict={dict}
                      onClaim={() => void claimReward(section, step)}
                    />
                  ))
                : null}
            </ShadowBoxView>
          );
        })}
      </LongPage>
    ) : (
      <ListEmpty text={t('view.local.deposit.audit.temporarilyNoData')} />
    );

  // The task background needs at least one section. While loading, after a failure and for an
  // empty list the screen has the main background.
  return (
    <View
      style={[
        styles.screen,
        fillOf(sections.length ? AppTheme.TASK.background_color : AppTheme.MAIN_BG_COLORS, angle),
      ]}
    >
      <NavHeader angle={angle}>
        <Text style={styles.title} numberOfLines={1} role="heading">
          {t('view.local.minePage.task.title')}
        </Text>
      </NavHeader>
      {tasks.data ? drawTasks() : <AnswerPhase answer={tasks} />}
      {rules ? <TaskRulesModal memo={rules.config.memo} onClose={() => setRules(undefined)} /> : null}
    </View>
  );
}

export default TaskContainer(TaskView);

/**
 * The theme may give a single colour or a gradient; the angle matters only for the latter.
 */
const fillOf = (fill: Colour | Gradient, angle: number) =>
  typeof fill === 'string' ? { backgroundColor: fill } : gradientFill(fill, angle);

const styles = StyleSheet.create({
  screen: { flex: 1 },
  title: { fontSize: 18, textAlign: 'center', color: HEADER_INK },
  list: { paddingHorizontal: 10, paddingVertical: 15 },
  card: {
    marginBottom: 15,
    borderRadius: 12,
    overflow: 'hidden',
    backgroundColor: AppTheme.TASK.section_background_color,
    shadowOpacity: 0.1,
    shadowRadius: 6,
    shadowOffset: { width: 0, height: 2 },
  },
});
