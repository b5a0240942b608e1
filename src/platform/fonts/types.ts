/** One face of a font: its family and weight, and the file that holds it. */
export type Face = { family: string; weight: 'normal' | 'bold'; file: string }
export type FontStyle = { fontFamily?: string; fontWeight?: 'normal' | 'bold' }
