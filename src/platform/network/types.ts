/** How the device is connected; "metered" is whatever may cost by the amount, mobile data above all. */
export type ConnectionType = 'none' | 'wifi' | 'metered' | 'unknown'
