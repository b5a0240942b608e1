import { html, raw } from 'hono/html'

const style = `
  :root { color: #4b4f57; background: #fff; font: 17px/1.75 Nunito, system-ui, 'PingFang SC', 'Noto Sans CJK SC', 'Microsoft YaHei', sans-serif }
  body { box-sizing: border-box; max-width: 46rem; margin: 0 auto; padding: 2.5rem 1.75rem 5rem; text-wrap: pretty }
  h1, h2, th { color: #282b31; line-height: 1.35 }
  h1 { margin: 0 0 .25rem; font-size: 2rem }
  h2 { margin: 2.25rem 0 .5rem; font-size: 1.25rem }
  p, ul { margin: .5rem 0 }
  ul { padding-left: 1.25rem }
  li { margin: .35rem 0 }
  li::marker { color: #32cdff }
  a { color: #007fb0; text-underline-offset: .2em }
  table { width: 100%; margin: 1rem 0; border-spacing: 0 }
  th, td { padding: .6rem 1rem .6rem 0; border-bottom: 1px solid #e7e8ea; text-align: left; vertical-align: top }
  td:first-child { width: 40% }
  .date, time { color: #6b7280; font-size: .875rem }
  .date { margin-bottom: 1.5rem }
  .titled-outside h1 { display: none }
  .messages { padding: 0; list-style: none }
  .messages strong { display: inline-block; min-width: 7rem; color: #282b31; font-size: 1.5rem; letter-spacing: .08em }
`

type Page = { title: string; language?: string; className?: string }

/** The school's own pages, readable by themselves and inside the app. */
export const page = ({ title, language = 'en', className = '' }: Page, content: unknown) => html`<!doctype html>
<html lang="${language}">
  <head>
    <meta charset="utf-8">
    <meta name="viewport" content="width=device-width, initial-scale=1">
    <title>${title}</title>
    <style>${raw(style)}</style>
  </head>
  <body class="${className}">${content}</body>
</html>`
