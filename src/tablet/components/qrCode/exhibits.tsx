import type { Exhibit } from '@/workbench/exhibits'
import { screenScale } from '../theme'
import { QRCode } from '.'

export const exhibits: Exhibit[] = [{ name: 'QRCode', show: () => <QRCode value="Hello, Tuki!" size={136 * screenScale} /> }]
