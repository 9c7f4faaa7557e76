/** Why a channel has ended by itself. */
export enum CloseType {
  /** The server has closed it for good. */
  ForceClose = 1,
  ExceededMaximumAttempts = 2,
  /** The connection was lost, and the client is not to look for another. */
  Unknown = 3,
}

export const MessageType = { Component: '1', Service: '2' } as const;

/** How the member is to notice a message. */
export const RemindType = { Nothing: '0', RedDot: '1', Number: '2', Dialog: '3', Carousel: '4' } as const;

/** One entry of a frame. */
export interface PushMessage {
  subscribeType: string;
  /** A record as JSON; its fields depend on the kind. */
  msgBody: string;
  messageId: string;
}

export interface SocketOptions {
  /** Connect as soon as the client is made. */
  autoConnect: boolean;
  /** Tell the console of each step; never of the address's query or of what is sent. */
  debug: boolean;
  /** Milliseconds between a drop and the next try. */
  reconnectInterval: number;
  /** Tries in a row after a drop; true for no end, false for none. */
  maxRetries: number | boolean;
  /** Each handler is waited for before the next one runs. */
  async: boolean;
  /**
   * All tabs of the site in a browser share one connection: the tab that has it passes everything on. For channels that
   * say the same to every tab.
   */
  tunnel?: boolean;
  protocols?: string | string[];
  /** The site's host name, for the handshake. */
  host?: string;
  port: number;
  headers: Record<string, string>;
  platform: string;
  deviceId: string;
  /** Added to the address, URL-encoded. */
  userToken?: string;
}
