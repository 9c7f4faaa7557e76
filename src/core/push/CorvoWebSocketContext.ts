/** One received frame, and the way to answer it. */
export class CorvoWebSocketContext {
  /** For handlers of the same frame to leave each other notes. */
  readonly state: Record<string, unknown> = {};
  private parsed: { json: unknown } | undefined;

  constructor(
    private readonly client: { send(data: string): boolean },
    readonly data?: string,
  ) {}

  /** What the frame says as JSON, or the fallback when it isn't any. */
  asJSON(fallback?: unknown): unknown {
    if (!this.parsed) {
      try {
        this.parsed = { json: JSON.parse(this.data ?? '') };
      } catch {
        return fallback;
      }
    }
    return this.parsed.json;
  }

  /** A list of `PushMessage` in a sound frame. */
  asAppMessages(): unknown {
    return this.asJSON();
  }

  send(data: string): boolean {
    return this.client.send(data);
  }

  /** Tells the server that these messages have arrived. */
  sendAck(...messageIds: string[]): boolean {
    const arriveTime = Date.now();
    return this.send(JSON.stringify(messageIds.map((messageId) => ({ messageId, arriveTime }))));
  }

  /** Tells the server that the member has read them. */
  sendRead(...messageIds: string[]): boolean {
    const readTime = Date.now();
    return this.send(JSON.stringify(messageIds.map((messageId) => ({ messageId, readTime }))));
  }
}
