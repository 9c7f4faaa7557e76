import type { ComponentRef, Ref } from 'react';
import type { View } from 'react-native';

/** For the dialog itself, or a view inside. */
export type DialogRef = Ref<ComponentRef<typeof View>> | undefined;
