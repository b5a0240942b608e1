// The first script has come and runs, so the line is free for what later screens share.
document.getElementById('shared-code')?.setAttribute('rel', 'prefetch')
