import { type Differences, under } from '../Differences';
import { differences as colombian } from '../es-CO/differences';

export const differences: Differences = {
  ...colombian,
  lacks: [...colombian.lacks, ...under('securityCenter', 'idCardType idCard enterIdCard email enterEmail')],
};
