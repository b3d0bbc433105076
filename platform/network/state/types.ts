export type NetworkState = {
  /** Null until the device has answered for the first time. */
  isConnected: boolean | null;
  /** Such as "wifi", "cellular", "none" or "unknown". */
  type: string;
  /** Such as "4g". */
  effectiveType?: string;
  ipAddress?: string;
  /** The name of the mobile network, while the device is connected by one. */
  carrier?: string;
};
