/*
 * Finds the grade the member is heading for, lets the ladder choose that one or a later one, and
 * hands the chosen grade to the panel below. The ladder holds no choice of its own: it reports a
 * place through onFocus and gets it back as focused.
 */
import { useMemo, useState } from 'react';
import type { VipDetail, VipPrivilegeData } from '@/api/vip';
import { VipGradeLadder } from './VipGradeLadder';
import { VipGradePrivileges } from './VipGradePrivileges';
import { gradeNumber, inOrder } from './vipGrades';

interface Props {
  record: VipPrivilegeData;
  detail?: VipDetail;
}

/** The grades above the member's, and what each of them asks for and brings. */
export function VipGradeSection({ record, detail }: Props) {
  const { vipGradsAlias, vipGradCode, nextVipGradCode } = record;
  const grades = useMemo(() => inOrder(vipGradsAlias), [vipGradsAlias]);
  const [chosen, setChosen] = useState(0);
  // A next code of 4 gives 4. If it is empty or no number, the current grade plus one serves: 3
  // gives 4.
  const wanted = Number(nextVipGradCode) || Number(vipGradCode) + 1;
  const next = grades.findIndex((grade) => gradeNumber(grade) === wanted);
  // Taking the larger place keeps the choice from falling behind. With grades 3, 4, 5 and 4 as the
  // next, next is 1 and the initial 0 becomes 1. When a reload moves next to 2, the focus follows
  // without an effect.
  const focused = Math.max(next, chosen);
  const grade = grades[focused];
  if (!grade) return null;
  return (
    <>
      <VipGradeLadder grades={grades} next={next} focused={focused} onFocus={setChosen} />
      <VipGradePrivileges grade={grade} record={record} detail={detail} />
    </>
  );
}
