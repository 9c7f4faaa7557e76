import { useEffect } from 'react';
import type { ShownList } from '@/common/components/records/usePagedList';
import type { AnchorPost } from './infoPageServices/AnchorService';
import type { SchemeRecord } from './request/records';

type Edit<Row> = ShownList<unknown, unknown, Row>['edit'];

/** Records that several open pages list: what is new about one on the page in front, the pages behind it know as well. */
function sharedRows<Row extends { id: number | string }>() {
  const lists = new Set<Edit<Row>>();
  return {
    /** For each list that shows such records. */
    useIn: (edit: Edit<Row>): void =>
      useEffect(() => {
        lists.add(edit);
        return () => void lists.delete(edit);
      }, [edit]),
    change: (newer: Row): void => {
      for (const edit of lists) {
        edit((rows) => rows.map((row) => (row.id === newer.id ? { ...row, ...newer } : row)));
      }
    },
  };
}

export const sharedSchemes = sharedRows<SchemeRecord>();
export const sharedPosts = sharedRows<AnchorPost>();
