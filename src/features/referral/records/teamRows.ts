import type { TeamListData, TeamMember } from '@/api/share';
import { recordsIn } from '@/core/http/read';
import { t } from '@/core/i18n/i18n';

/** A line of the team's table: somebody, or the title of a group. */
export type TeamRow = { title: string } | { player: TeamMember };

const players = (members?: TeamMember[]): TeamRow[] => recordsIn(members).map((player) => ({ player }));

function group(members: TeamMember[] | undefined, title: (count: number) => string): TeamRow[] {
  const rows = players(members);
  return rows.length ? [{ title: title(rows.length) }, ...rows] : [];
}

/** The member, the friends who count, and the others. */
export const teamRows = ({ oneself, effectivePlayers, notEffectivePlayers }: TeamListData): TeamRow[] => [
  ...players(oneself),
  ...group(effectivePlayers, t('view.local.nationalPromotion.validRecommendPlayer')),
  ...group(notEffectivePlayers, t('view.local.nationalPromotion.invalidRecommendPlayer')),
];
