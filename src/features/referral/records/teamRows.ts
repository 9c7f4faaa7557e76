import type { TeamListData, TeamMember } from '@/api/share';
import { recordsIn } from '@/core/http/read';
import { t } from '@/core/i18n/i18n';

/** A line of the team's table: somebody, or the title of a group. */
export type TeamRow = { title: string } | { player: TeamMember };

const players = (members?: TeamMember[]): TeamRow[] => recordsIn(members).map((player) => ({ player }));

const group = (members: TeamMember[] | undefined, title: (count: number) => string): TeamRow[] =>
  members?.length ? [{ title: title(members.length) }, ...players(members)] : [];

/** The member, the friends who count, and the others. */
export const teamRows = ({ oneself, effectivePlayers, notEffectivePlayers }: TeamListData): TeamRow[] => [
  ...players(oneself),
  ...group(effectivePlayers, t('view.local.nationalPromotion.validRecommendPlayer')),
  ...group(notEffectivePlayers, t('view.local.nationalPromotion.invalidRecommendPlayer')),
];
