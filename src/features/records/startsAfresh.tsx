import { type ComponentType, useEffect, useState } from 'react';
import { appEvents } from '@/core/events';

/** Records that were opened from a money page begin anew when the member leaves that page. */
export function startsAfresh<Props extends object>(View: ComponentType<Props>): ComponentType<Props> {
  return function StartsAfresh(props) {
    const [visit, setVisit] = useState(0);
    useEffect(() => appEvents.on('goback', () => setVisit((last) => last + 1)), []);
    return <View key={visit} {...props} />;
  };
}
