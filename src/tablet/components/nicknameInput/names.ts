// English given names that children like and teachers can say.
export const girlNames =
  'Alice Amelia Amy Anna Ava Bella Chloe Clara Daisy Ella Emily Emma Eva Fiona Grace Hannah Hazel Iris Ivy Jane Julia Kate Lily Lucy Maya Mia Molly Nina Nora Olivia Penny Rose Ruby Sara Sophie Stella Tessa Violet Wendy Zoe'.split(
    ' ',
  )
/**
 * Split at each space, so a name cannot hold a space itself, and a doubled or trailing one would
 * put an empty name among those to draw from.
 */
export const boyNames =
  'Adam Alan Alex Andy Ben Caleb Charlie Daniel David Dylan Eric Ethan Felix Finn Henry Hugo Ian Isaac Jack Jacob Jake James Jason Kevin Leo Liam Lucas Mason Max Nathan Noah Oliver Oscar Owen Peter Ryan Sam Theo Tom Victor'.split(
    ' ',
  )
