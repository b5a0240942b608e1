export type WebViewProps = { url: string; onLoad(): void; onError(): void }
