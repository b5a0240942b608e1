/*
 * Shows the QR code of a short text in the workbench.
 */
import type { Exhibit } from '@/workbench/exhibits'
import { size } from '../theme'
import { QRCode } from '.'

export const exhibits: Exhibit[] = [{ name: 'QRCode', show: () => <QRCode value="Hello, Tuki!" size={size(136)} /> }]
