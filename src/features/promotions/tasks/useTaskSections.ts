import { useEffect, useState } from 'react';
import type { TaskConfig, TaskDetailData, TaskStep } from '@/api/task';
import { CacheTool } from '@/core/cache/CacheTool';
import { recordsIn } from '@/core/http/read';

export interface TaskSection {
  config: TaskConfig;
  details: TaskStep[];
  name: string;
  /** How many of its steps the member has had the reward for. */
  claimed: number;
}

/** Some sports apps have no friends to invite. */
const INVITING = 'task_four';

/** The tasks as they are drawn. */
export function useTaskSections(data: TaskDetailData | undefined): TaskSection[] {
  const [canInvite, setCanInvite] = useState(true);
  useEffect(() => {
    let isWanted = true;
    void Promise.all([CacheTool.getData('sitesConfig'), CacheTool.getData('mainIndex')]).then(
      ([site, mainIndex]) => {
        if (isWanted) setCanInvite(site?.buildType !== 'sport' || Boolean(mainIndex?.commonSport));
      },
    );
    return () => {
      isWanted = false;
    };
  }, []);
  return recordsIn(data?.taskConfigCaches)
    .filter(({ config }) => config && (canInvite || config.taskCode !== INVITING))
    .map(({ config, details }) => ({
      config,
      details: recordsIn(details),
      name: data?.dict?.[config.taskCode] ?? '',
      claimed: recordsIn(details).filter(({ receiveStatus }) => receiveStatus === 'received').length,
    }));
}
