/** Whether loads that were started together all got an answer; nothing and false are none. */
export const allAnswered = async (...loads: Promise<unknown>[]) => (await Promise.all(loads)).every(Boolean);
