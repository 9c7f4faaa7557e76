import type { ImageSourcePropType } from 'react-native';
import type { VipGrade } from '@/api/vip';
import { recordsIn, textIn } from '@/core/http/read';

/** By tier, in colour and in grey. */
const badges: [ImageSourcePropType, ImageSourcePropType][] = [
  [require('@/images/vip/vipbenefits_img_vip1.webp'), require('@/images/vip/vipbenefits_img_vip1_gray.webp')],
  [require('@/images/vip/vipbenefits_img_vip2.webp'), require('@/images/vip/vipbenefits_img_vip2_gray.webp')],
  [require('@/images/vip/vipbenefits_img_vip3.webp'), require('@/images/vip/vipbenefits_img_vip3_gray.webp')],
  [require('@/images/vip/vipbenefits_img_vip4.webp'), require('@/images/vip/vipbenefits_img_vip4_gray.webp')],
  [require('@/images/vip/vipbenefits_img_vip5.webp'), require('@/images/vip/vipbenefits_img_vip5_gray.webp')],
];

/** Grade 0 has a tier of its own, then three grades share one; all from 10 on, and what is no number, the last. */
export function tierOf(grade: string | number | undefined): number {
  const tier = Math.ceil(Number(grade) / 3);
  return tier >= 0 && tier < badges.length ? tier : badges.length - 1;
}

export const badgeOf = (grade: string | number | undefined, isGrey = false): ImageSourcePropType =>
  badges[tierOf(grade)]?.[isGrey ? 1 : 0] as ImageSourcePropType;

/** The number in a grade's code, such as "VIP4". */
export const gradeNumber = ({ gradCode }: VipGrade): number => Number(textIn(gradCode).slice(3));

/** From the lowest grade up, whichever way the site lists them. */
export const inOrder = (grades: readonly VipGrade[] | undefined): VipGrade[] =>
  recordsIn(grades).sort((one, other) => gradeNumber(one) - gradeNumber(other));
