import { useEffect, useState } from 'react';
import { createStep } from '@/core/createStep';
import { showSuccess } from './showSuccess';

function createSubmission() {
  const send = createStep();
  let isOpen = true;
  let isDone = false;
  return {
    /** The step of createStep, until the form has done its work. */
    step: ((call, options) => (isDone ? Promise.resolve(undefined) : send(call, options))) as typeof send,
    /** Shows the good news; resolves once it has been read. The form sends nothing more. */
    async succeed(text: string): Promise<void> {
      isDone = true;
      await showSuccess(text, 1.5);
    },
    /** False once the member has left: what would close the form or the page then hits another one. */
    isOpen: () => isOpen,
    /** For the form's own effect. */
    live() {
      isOpen = true;
      return () => {
        isOpen = false;
      };
    },
  };
}

/** How a form goes to the server and away. */
export function useSubmission() {
  const [submission] = useState(createSubmission);
  useEffect(() => submission.live(), [submission]);
  return submission;
}
